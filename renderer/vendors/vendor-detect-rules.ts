import { z } from 'zod';

const detectRulesSchema = z.object({
  emailFrom: z.array(z.object({ type: z.string(), value: z.string() })).optional(),
});

type VendorDetectRules = z.infer<typeof detectRulesSchema>;

/** Stored rules are free JSON; only these can be shown. */
function isVendorDetectRules(value: unknown): value is VendorDetectRules {
  return detectRulesSchema.safeParse(value).success;
}

/** Those among a vendor's rules that can be shown. */
export const listDetectRules = (rules: unknown): VendorDetectRules[] =>
  Array.isArray(rules) ? rules.filter(isVendorDetectRules) : [];

/** The first sender by whom the vendor is known. */
export function firstSenderFromDetectRules(rules: unknown): string | undefined {
  return listDetectRules(rules)
    .flatMap(({ emailFrom }) => emailFrom ?? [])
    .find(({ value }) => value)?.value;
}
