import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { useInsertServerRecord } from '#renderer/feedback/use-insert-server-record.ts';
import { useKnownEmail } from '#renderer/feedback/use-known-email.ts';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

export interface PluginRequest {
  name: string;
  /** Without "https://". */
  website: string;
  username: string;
  password: string;
}

/** Asks the maker for a plugin under a toast that follows the request; false when it did not arrive. */
export function useSendPluginRequest() {
  const { t } = useI18n();
  const { track } = useAnalytics();
  const insertServerRecord = useInsertServerRecord();
  const requestedByEmail = useKnownEmail();

  return async (request: PluginRequest): Promise<boolean> => {
    const { name, website, username, password } = request;
    track('Request Plugin', { name, website, hasCredentials: username !== '' || password !== '' });
    const entries = Object.entries({ ...request, requestedByEmail }).map(([key, text]) => [key, text.trim()] as const);
    const data = Object.fromEntries(entries.filter(([key, text]) => key === 'name' || text !== ''));
    const sending = insertServerRecord({ type: 'plugin-request', data });
    toast.promise(sending, {
      loading: t('integrations.pluginRequestSending'),
      success: () => ({
        message: <strong>{t('integrations.pluginRequestThanks')}</strong>,
        description: t('integrations.weWillLookIntoIt'),
        duration: 5000,
      }),
      error: () => ({ message: t('integrations.pluginRequestFailed'), duration: 5000 }),
    });
    try {
      await sending;
      return true;
    } catch (error) {
      console.error('Failed to send plugin request:', error);
      return false;
    }
  };
}
