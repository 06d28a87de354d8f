import type { AppAccount } from '#main/data/shared/account.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import { postJson } from '#renderer/web-api.ts';

export interface ServerRecord {
  /** Kind of the record, such as "feedback" or "plugin-request". */
  type: string;
  data: Record<string, unknown>;
}

interface Sender {
  org?: Organization | undefined;
  me?: AppAccount | undefined;
}

/** Sends the maker a short record, together with who sends it. */
export async function insertServerRecord({ type, data, org, me }: ServerRecord & Sender): Promise<unknown> {
  const { profile } = me ?? {};
  const response = await postJson('/api/insert', {
    type,
    data,
    userId: me?.$jazz.id,
    userName: profile?.$isLoaded ? profile.name : undefined,
    orgId: org?.$jazz.id,
    orgName: org?.name,
    orgGroupId: org?.$jazz.owner.$jazz.id,
    orgServerStateId: org?.$jazz.refs.serverState?.id,
  });
  return response.json();
}
