import { access, constants, lstat, mkdir, readlink, realpath, rm, symlink } from 'node:fs/promises';
import path from 'node:path';

/** Where the command may lie so that terminals find it. */
export interface LinkPaths {
  readonly preferred: string;
  readonly fallback: string;
}

export interface LinkConflict {
  readonly path: string;
  readonly reason: 'not-symlink' | 'points-elsewhere';
}

interface CliLinkStatus {
  readonly available: boolean;
  readonly linked: boolean;
  readonly sourcePath: string | null;
  readonly linkPath: string | null;
  readonly conflict: LinkConflict | null;
  readonly unsupportedReason: string | null;
}

const onlyPackaged = 'CLI linking is only available in the packaged app.';

const hasCode = (error: unknown, ...codes: string[]) => codes.includes((error as NodeJS.ErrnoException).code ?? '');

const findRealPath = (file: string) => realpath(file).catch(() => path.resolve(file));

const isThere = (file: string, mode?: number) =>
  access(file, mode).then(
    () => true,
    () => false,
  );

async function getLinkState(linkPath: string, source: string): Promise<'missing' | 'linked' | LinkConflict> {
  try {
    if (!(await lstat(linkPath)).isSymbolicLink()) return { path: linkPath, reason: 'not-symlink' };
  } catch (error) {
    if (hasCode(error, 'ENOENT')) return 'missing';
    throw error;
  }
  const target = path.resolve(path.dirname(linkPath), await readlink(linkPath));
  const isOurs = (await findRealPath(target)) === (await findRealPath(source));
  return isOurs ? 'linked' : { path: linkPath, reason: 'points-elsewhere' };
}

/** Whether terminals find the command, and else what is in the way. */
export async function getCliLinkStatus(source: string | undefined, paths: LinkPaths): Promise<CliLinkStatus> {
  const { preferred, fallback } = paths;
  if (source === undefined || !(await isThere(source))) {
    const nothing = { available: false, linked: false, linkPath: null, conflict: null };
    return { ...nothing, sourcePath: source ?? null, unsupportedReason: onlyPackaged };
  }
  const states = [await getLinkState(preferred, source), await getLinkState(fallback, source)];
  const [first, second] = states;
  const findPlace = async () => {
    if (first === 'linked') return preferred;
    if (second === 'linked') return fallback;
    if (first === 'missing' && (await isThere(path.dirname(preferred), constants.W_OK))) return preferred;
    return second === 'missing' ? fallback : preferred;
  };
  return {
    available: true,
    linked: states.includes('linked'),
    sourcePath: source,
    linkPath: await findPlace(),
    conflict: states.find((state) => typeof state === 'object') ?? null,
    unsupportedReason: null,
  };
}

async function createLink(linkPath: string, source: string): Promise<void> {
  if (typeof (await getLinkState(linkPath, source)) === 'object') {
    throw new Error(`Cannot link CLI because ${linkPath} already exists.`);
  }
  await mkdir(path.dirname(linkPath), { recursive: true, mode: 0o755 });
  await symlink(source, linkPath);
}

/** Leaves alone whatever else lies at the places of the command. */
export async function linkCli(source: string, paths: LinkPaths): Promise<void> {
  const { available, linked, linkPath, unsupportedReason } = await getCliLinkStatus(source, paths);
  if (!available) throw new Error(unsupportedReason ?? 'CLI linking is not available.');
  if (linked) return;
  const target = linkPath ?? paths.fallback;
  try {
    await createLink(target, source);
  } catch (error) {
    if (target !== paths.preferred || !hasCode(error, 'EACCES', 'EPERM')) throw error;
    await createLink(paths.fallback, source);
  }
}

/** Deletes only what leads to this program. */
export async function unlinkCli(source: string, { preferred, fallback }: LinkPaths): Promise<void> {
  for (const linkPath of [preferred, fallback]) {
    if ((await getLinkState(linkPath, source)) === 'linked') await rm(linkPath);
  }
}
