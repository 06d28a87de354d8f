import { existsSync } from 'node:fs';
import path from 'node:path';

/** False when the program runs from its sources: developers get more tools, and no log files unless they ask. */
export const isPackaged = !['..', '../..'].some((up) => existsSync(path.join(import.meta.dirname, up, 'package.json')));
