import { execFileSync } from 'node:child_process';

/** The process and all that it has started, directly or not. */
export function findProcessTree(root: number): number[] {
  const lines = execFileSync('ps', ['-axo', 'pid=,ppid='], { encoding: 'utf8' }).trim().split('\n');
  const parents = lines.map((line) => line.trim().split(/\s+/).map(Number));
  const childrenOf = (pid: number): number[] =>
    parents.flatMap(([child = 0, parent]) => (parent === pid ? [child, ...childrenOf(child)] : []));
  return [root, ...childrenOf(root)];
}

/** At once, as a power cut does it. */
export function killProcessTree(root: number): void {
  for (const processId of findProcessTree(root)) {
    try {
      process.kill(processId, 'SIGKILL');
    } catch {
      // It has ended since we looked.
    }
  }
}
