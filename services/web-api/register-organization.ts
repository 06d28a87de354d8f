import path from 'node:path';
import { Group } from 'jazz-tools';
import { z } from 'zod';
import type { MainProcessAccount } from '#main/data/shared/account.ts';
import { OrgServerState } from '#main/data/shared/document.ts';
import { readJsonFile, writeJsonFile } from '#services/json-file.ts';

const requestSchema = z.object({
  orgId: z.string().regex(/^co_z\w+$/),
  orgName: z.string(),
  orgGroupId: z.string(),
  orgServerStateId: z.string().optional(),
  attributionId: z.string().optional(),
});
const registrationSchema = z.object({ orgServerStateId: z.string(), orgServerStateGroupId: z.string() });
type Registration = z.infer<typeof registrationSchema>;

/** Gives each organization the maker's record of it. */
export function createOrganizationRegister(folder: string, maker: MainProcessAccount) {
  /** A second request for the same organization waits for the first one's record. */
  const running = new Map<string, Promise<Registration>>();

  return async function register(request: Request): Promise<Response> {
    const { data } = requestSchema.safeParse(await request.json());
    if (!data) return refuse('The request lacks the organization');
    const file = path.join(folder, `${data.orgId}.json`);
    const registered = await readJsonFile(file, registrationSchema);
    if (registered) return Response.json({ status: 'ok', known: true, ...registered });

    const members = await Group.load(data.orgGroupId, { loadAs: maker });
    if (!members.$isLoaded) return refuse('The organization has not reached the sync server');
    let registration = running.get(data.orgId);
    if (!registration) {
      registration = createServerState(maker, members, data).finally(() => running.delete(data.orgId));
      running.set(data.orgId, registration);
    }
    const created = await registration;
    await writeJsonFile(file, created);
    return Response.json({ status: 'ok', known: false, ...created });
  };
}

const refuse = (error: string) => Response.json({ status: 'error', error });

/** The organization's members get the roles toward the record that they have in the organization. */
async function createServerState(
  maker: MainProcessAccount,
  members: Group,
  { orgId, orgName }: { orgId: string; orgName: string },
): Promise<Registration> {
  const group = Group.create({ owner: maker });
  group.addMember(members);
  const state = OrgServerState.create({ orgId, orgName }, group);
  await Promise.all([group.$jazz.waitForSync(), state.$jazz.waitForSync()]);
  return { orgServerStateId: state.$jazz.id, orgServerStateGroupId: group.$jazz.id };
}
