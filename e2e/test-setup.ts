import { beforeEach } from 'vitest';
import { runningPrograms } from '#e2e/launch-app.ts';

// A test that ran out of time still waits, and would never end its programs.
beforeEach(() => {
  const earlier = new Set(runningPrograms);
  return () => {
    for (const program of runningPrograms) if (!earlier.has(program)) program.kill('SIGKILL');
  };
});
