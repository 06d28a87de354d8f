import { setLanguage } from '#main/language.ts';
import { procedure } from '#main/rpc/procedure.ts';
import { languageSchema } from '#main/settings.ts';

/** The `app` namespace: what concerns the program as a whole. */
export function createAppProcedures() {
  return {
    setLanguage: procedure.input(languageSchema).handler(({ input }) => setLanguage(input)),
  };
}
