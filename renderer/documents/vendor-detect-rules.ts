import { z } from 'zod';

const detectRulesSchema = z.object({
  emailFrom: z.array(z.object({ type: z.string(), value: z.string() })).optional(),
});

export type VendorDetectRules = z.infer<typeof detectRulesSchema>;

/** Stored rules are free JSON; only these can be shown. */
export function isVendorDetectRules(value: unknown): value is VendorDetectRules {
  return detectRulesSchema.safeParse(value).success;
}
