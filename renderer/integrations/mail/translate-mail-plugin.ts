import type { LabelKey, Translate } from '#i18n/translations.ts';
import type { InstalledPlugin } from '#renderer/integrations/catalogue/installed-plugins.ts';

const fieldTexts: Partial<Record<string, { title: LabelKey; description?: LabelKey }>> = {
  imapUsername: { title: 'integrations.mailUsername' },
  imapPassword: { title: 'integrations.password' },
  imapServer: { title: 'integrations.mailServer' },
  imapPort: { title: 'integrations.mailPort' },
  mailboxes: { title: 'integrations.mailFolders', description: 'integrations.mailFoldersHint' },
  recipientEmail: { title: 'integrations.mailRecipient', description: 'integrations.mailRecipientHint' },
  sharedMailbox: { title: 'integrations.mailShared', description: 'integrations.mailSharedHint' },
};

/** Plugins speak the language of their authors. The one for mailboxes is ours. */
export function translateMailPlugin(entry: InstalledPlugin, t: Translate): InstalledPlugin {
  if (entry.id !== 'mail' || entry.error !== undefined) return entry;
  const configSchema = Object.fromEntries(
    Object.entries(entry.plugin.configSchema ?? {}).map(([name, field]) => {
      const { title, description } = fieldTexts[name] ?? {};
      return [
        name,
        { ...field, ...(title && { title: t(title) }), ...(description && { description: t(description) }) },
      ];
    }),
  );
  return { ...entry, plugin: { ...entry.plugin, name: t('app.email'), configSchema } };
}
