import { readFile } from 'node:fs/promises';
import { setTimeout as sleep } from 'node:timers/promises';
import { findProcessTree } from '#e2e/process-tree.ts';

/** Some end while we look. */
async function sum(root: number, read: (pid: number) => Promise<number>): Promise<number> {
  const values = await Promise.all(findProcessTree(root).map((pid) => read(pid).catch(() => 0)));
  return values.reduce((total, value) => total + value, 0);
}

const ticksPerSecond = 100;

/** Of one core, in percent. Reads what only Linux tells. */
export async function measureLoad(root: number, seconds: number): Promise<number> {
  const readTicks = async (pid: number) => {
    const text = await readFile(`/proc/${pid}/stat`, 'utf8');
    // The name of the program stands in brackets and may hold blanks.
    const fields = text.slice(text.lastIndexOf(')') + 2).split(' ');
    return Number(fields[11]) + Number(fields[12]);
  };
  const before = await sum(root, readTicks);
  await sleep(seconds * 1000);
  return (((await sum(root, readTicks)) - before) / ticksPerSecond / seconds) * 100;
}

/** Megabytes; what processes share counts once. */
export function measureMemory(root: number): Promise<number> {
  return sum(root, async (pid) => {
    const [, size] = /^Pss:\s+(\d+)/m.exec(await readFile(`/proc/${pid}/smaps_rollup`, 'utf8')) ?? [];
    return Number(size) / 1024;
  });
}
