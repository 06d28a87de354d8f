import path from 'node:path';
import { version } from '#package.json';

export { version };

/** Everything that is made for people lies here. */
export const releaseFolder = path.resolve('release');
/** Gone when all packages are made. */
export const workFolder = path.join(releaseFolder, 'work');

export const description = 'Collects invoices and hands them to accounting';
