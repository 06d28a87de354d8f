import type { Translate } from '#i18n/translations.ts';

/** How members see a role. */
export function roleLabel(role: string, t: Translate): string {
  switch (role) {
    case 'admin':
      return t('common.admin');
    case 'writer':
      return t('common.member');
    case 'reader':
      return t('common.readOnly');
    case 'writeOnly':
      return t('common.integration');
    default:
      return role;
  }
}
