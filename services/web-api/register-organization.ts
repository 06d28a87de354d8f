/*
 * Registers organizations: the first request creates a group and a state record owned by the maker
 * and writes their ids to a JSON file, and later requests get those ids from the file. A map of
 * running registrations joins requests that come in at the same time.
 */
import path from 'node:path';
import { Group } from 'jazz-tools';
import { z } from 'zod';
import type { MainProcessAccount } from '#main/data/shared/account.ts';
import { OrgServerState } from '#main/data/shared/document.ts';
import { readJsonFile, writeJsonFile } from '#services/json-file.ts';

/**
 * The orgId becomes a file name, and its pattern leaves no room for slashes or dots.
 */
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
  /** A second request for the same organization gets the first one's record. */
  const running = new Map<string, Promise<Registration | undefined>>();

  // Gives undefined when the organization's group cannot be loaded. Nothing is written then, so a
  // later request tries again.
  const findOrCreate = async (organization: z.infer<typeof requestSchema>) => {
    const file = path.join(folder, `${organization.orgId}.json`);
    const registered = await readJsonFile(file, registrationSchema);
    if (registered) return { known: true, ...registered };
    const members = await Group.load(organization.orgGroupId, { loadAs: maker });
    if (!members.$isLoaded) return undefined;
    const created = await createServerState(maker, members, organization);
    // Written only after the new records have synced; if that fails, no file points to them.
    await writeJsonFile(file, created);
    return { known: false, ...created };
  };

  return async function register(request: Request): Promise<Response> {
    const { data } = requestSchema.safeParse(await request.json());
    if (!data) return refuse('The request lacks the organization');
    const { orgId } = data;
    // No await stands between looking up and setting, so two requests cannot both start. The entry
    // goes away on success and failure alike; from then on the file answers.
    const registration = running.get(orgId) ?? findOrCreate(data).finally(() => running.delete(orgId));
    running.set(orgId, registration);
    const found = await registration;
    return found
      ? Response.json({ status: 'ok', ...found })
      : refuse('The organization has not reached the sync server');
  };
}

/**
 * Sent with status 200; the caller tells a refusal by its status field.
 */
const refuse = (error: string) => Response.json({ status: 'error', error });

/** The organization's members get the roles toward the record that they have in the organization. */
async function createServerState(
  maker: MainProcessAccount,
  members: Group,
  { orgId, orgName }: { orgId: string; orgName: string },
): Promise<Registration> {
  // The maker owns the new group, and the organization's group joins it as a member.
  const group = Group.create({ owner: maker });
  group.addMember(members);
  const state = OrgServerState.create({ orgId, orgName }, group);
  // Other devices can load the records only once the sync server has them, so the ids are returned
  // after both have arrived.
  await Promise.all([group.$jazz.waitForSync(), state.$jazz.waitForSync()]);
  return { orgServerStateId: state.$jazz.id, orgServerStateGroupId: group.$jazz.id };
}
