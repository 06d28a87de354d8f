/*
 * Lets the user choose between a shared and a separate browser session by writing a key to
 * `browserContextId` of the integration. The keys of both choices are worked out anew with each
 * drawing, from the identity of the integration and from what is stored now. The stored key has to
 * equal one of them for the select to show a choice.
 */
import type { PluginInstance } from '#main/data/shared/document.ts';
import { DEFAULT_BROWSER_CONTEXT, getBrowserContextKey } from '#main/data/shared/plugin-instances.ts';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { FieldGroup } from '#renderer/kit/field-group.tsx';
import { Label } from '#renderer/kit/label.tsx';
import { Select, SelectContent, SelectItem, SelectTrigger, SelectValue } from '#renderer/kit/select.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** Whether an integration shares its sign-ins with the others. The next run goes by the choice. */
export function BrowserSessionSelect({ instance }: { instance: PluginInstance }) {
  const { t } = useI18n();
  const orgId = useCurrentOrgId() ?? DEFAULT_BROWSER_CONTEXT;
  const { browserContextId, pluginId } = instance;
  const identity = { instanceId: instance.$jazz.id, orgId, pluginId };
  // An unset context is not counted as shared: the select shows it as `ownSession`.
  const isShared = browserContextId === DEFAULT_BROWSER_CONTEXT || browserContextId === orgId;

  const ownSession = getBrowserContextKey({
    ...identity,
    hasLegacySharedContext: false,
    hasSamePluginInstances: true,
  });
  // The legacy form is asked for only while nothing or the default context is stored, not once a
  // key of another kind is there.
  const sharedKey = getBrowserContextKey({
    ...identity,
    hasLegacySharedContext: browserContextId === undefined || browserContextId === DEFAULT_BROWSER_CONTEXT,
    hasSamePluginInstances: false,
  });
  // A separate key that is already stored stays as it is, so the item matches the value of the
  // select. With 'abc' stored the item carries 'abc'; with nothing or a shared key stored it
  // carries `ownSession`.
  const isolatedKey = browserContextId === undefined || isShared ? ownSession : browserContextId;

  return (
    <FieldGroup>
      <Label htmlFor="browser-session">{t('integrations.browserContext')}</Label>
      <p className="text-small text-pretty text-muted">{t('integrations.browserContextHint')}</p>
      <Select
        value={browserContextId ?? ownSession}
        onValueChange={(key) => instance.$jazz.set('browserContextId', key)}
      >
        <SelectTrigger id="browser-session" className="mt-1">
          <SelectValue placeholder={t('integrations.selectBrowserContext')} />
        </SelectTrigger>
        <SelectContent>
          <SelectItem value={sharedKey}>{t('integrations.shared')}</SelectItem>
          <SelectItem value={isolatedKey}>{t('integrations.isolated')}</SelectItem>
        </SelectContent>
      </Select>
    </FieldGroup>
  );
}
