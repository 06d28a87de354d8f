import { settings } from '#main/settings/settings.ts';

let override: string | undefined;

/** For a developer who starts the program from its sources. */
export function setPluginDirectoryOverride(directory: string): void {
  override = directory;
}

/** Then nobody can choose another one in the program. */
export const isPluginDirectoryOverridden = (): boolean => override !== undefined;

/** Where the user keeps plugins that are being developed. */
export const currentPluginDirectory = () => override ?? settings.get('pluginDirectory');
