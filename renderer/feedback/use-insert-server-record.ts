import { useAccount } from 'jazz-tools/react';
import { AppAccount } from '#main/data/shared/account.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { insertServerRecord, type ServerRecord } from '#renderer/feedback/insert-server-record.ts';

/** Sends records in the name of the signed-in account and the open organization. */
export function useInsertServerRecord(): (record: ServerRecord) => Promise<unknown> {
  const organization = useCurrentOrganization();
  const account = useAccount(AppAccount, { resolve: { profile: true } });
  return (record) =>
    insertServerRecord({
      ...record,
      org: organization.$isLoaded ? organization : undefined,
      me: account.$isLoaded ? account : undefined,
    });
}
