/*
 * Picks a title and a hint by the tag of a configuration error and shows them in a notice.
 */
import { readEntry } from '#main/data/shared/read-entry.ts';
import { findErrorTag } from '#renderer/describe-failure.ts';
import { Notice } from '#renderer/kit/notice.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** By the tag of the error. */
const texts = {
  InstanceConfigStoreError: ['integrations.credentialsLocked', 'integrations.credentialsLockedHint'],
  ConfigOfOtherPluginError: ['integrations.credentialsAskedAgain', 'integrations.credentialsAskedAgainHint'],
  InstanceConfigNotSavedError: ['integrations.credentialsNotSaved', 'integrations.credentialsNotSavedHint'],
} as const;

/** Why the configuration could not be read or stored. */
export function ConfigErrorNotice({ error }: { error: Error }) {
  const { t } = useI18n();
  // Each entry holds the title first, then the hint. An error without a tag, or with one that the
  // table doesn't list, gets the general title and its own message.
  const known = readEntry<(typeof texts)[keyof typeof texts]>(texts, findErrorTag(error) ?? '');
  return (
    <Notice tone="danger" title={t(known?.[0] ?? 'integrations.somethingWentWrong')}>
      {known ? t(known[1]) : error.message}
    </Notice>
  );
}
