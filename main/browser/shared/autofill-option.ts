import type { AutofillConfig } from '#main/plugin-format/plugin-format.ts';

export const credentialKinds = ['username', 'password', 'otp'] as const;
export type CredentialKind = (typeof credentialKinds)[number];
type AutofillField = CredentialKind | 'submit';

const autofillFieldTitles: Readonly<Record<CredentialKind, string>> = {
  username: 'Email / Username',
  password: 'Password',
  otp: 'One-Time Password',
};

/** Where the configuration of an integration keeps its credentials. */
export const autofillConfigKeys = {
  username: '_autofill_username',
  password: '_autofill_password',
  otp: '_autofill_otp',
} as const;

/** What is filled in at a plugin's sign-in. What the plugin doesn't mention is filled in as well. */
function getAutofillFields(option: AutofillConfig = true): AutofillField[] {
  const fields: AutofillField[] = [...credentialKinds, 'submit'];
  return fields.filter((field) => (typeof option === 'boolean' ? option : option[field] !== false));
}

export const autofillSubmitEnabled = (option?: AutofillConfig): boolean => getAutofillFields(option).includes('submit');

/** CSS selectors of the plugin for fields that would not be found without. */
export function autofillSelectors(option?: AutofillConfig): Partial<Record<AutofillField, string>> {
  return Object.fromEntries(
    getAutofillFields(option).flatMap((field) => {
      const selector = findSettings(option, field)?.selector;
      return selector ? [[field, selector]] : [];
    }),
  );
}

/** The fields of a settings form in which the user enters the credentials. */
export function autofillConfigFields(
  option?: AutofillConfig,
  titles = autofillFieldTitles,
): Record<string, { title: string; type: 'string' | 'password' }> {
  const enabled = getAutofillFields(option);
  return Object.fromEntries(
    credentialKinds
      .filter((kind) => enabled.includes(kind))
      .map((kind) => {
        const title = findSettings(option, kind)?.title ?? titles[kind];
        return [autofillConfigKeys[kind], { title, type: kind === 'username' ? 'string' : 'password' }];
      }),
  );
}

function findSettings(option: AutofillConfig | undefined, field: AutofillField) {
  const settings = typeof option === 'object' ? option[field] : undefined;
  return typeof settings === 'object' ? settings : undefined;
}
