import picomatch from 'picomatch';
import { parse as parseHost } from 'tldts';
import { z } from 'zod';
import { addVendor } from '#main/data/shared/add-vendor.ts';
import { getMailSender, UNKNOWN_VENDOR } from '#main/data/shared/document-rules.ts';
import type { DocumentMetadata } from '#main/data/shared/document.ts';
import { listLoaded } from '#main/data/shared/loaded-records.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import type { Vendor } from '#main/data/shared/vendor.ts';

const VendorRuleCondition = z.object({
  type: z.enum(['=', '!=']),
  /** A glob pattern for the whole text; `*` does not match `/`. */
  value: z.string().min(1),
});
type VendorRuleCondition = z.infer<typeof VendorRuleCondition>;

const VendorDetectRule = z.object({
  emailFrom: z.array(VendorRuleCondition).optional(),
  emailTo: z.array(VendorRuleCondition).optional(),
  emailSubject: z.array(VendorRuleCondition).optional(),
});
type VendorDetectRule = z.infer<typeof VendorDetectRule>;

export const isValidDetectRule = (value: unknown): value is VendorDetectRule =>
  VendorDetectRule.safeParse(value).success;

export function conditionMatches({ type, value }: VendorRuleCondition, text: string | undefined): boolean {
  if (!text || !value) return false;
  return picomatch(value, { windows: false })(text) === (type === '=');
}

/** A pattern that matches exactly this text. "@" and "+" mean something before "(" only, which is escaped itself. */
const escapeGlob = (text: string): string => text.replace(/[\\*?[\]{}()!|]/g, '\\$&');

type Metadata = DocumentMetadata | undefined;

const senderAddress = (metadata: Metadata) => getMailSender(metadata?.email).address;

/** Each list of the rule must hold, and of each list every condition. */
export function matchesDetectRule(metadata: Metadata, rule: VendorDetectRule): boolean {
  const texts = {
    emailFrom: senderAddress(metadata),
    emailTo: metadata?.email?.to?.address,
    emailSubject: metadata?.email?.subject,
  };
  const lists = (['emailFrom', 'emailTo', 'emailSubject'] as const).filter((name) => rule[name]);
  return (
    lists.length > 0 &&
    lists.every((name) => texts[name] && rule[name]?.every((condition) => conditionMatches(condition, texts[name])))
  );
}

function hostName(address: string | undefined): string | undefined {
  return address && URL.canParse(address) ? new URL(address).hostname : undefined;
}

export function matchesVendor(metadata: Metadata, vendor: Vendor): boolean {
  if (!Array.isArray(vendor.detectRules)) return false;
  const portal = metadata?.email?.browserExtract;
  if (portal) {
    const host = hostName(portal.vendor.domain);
    return host !== undefined && host === hostName(vendor.domain);
  }
  return vendor.detectRules.some((rule) => isValidDetectRule(rule) && matchesDetectRule(metadata, rule));
}

/** Identifies the vendor of a mail; nothing when the mail names neither sender nor portal. */
function vendorKey(metadata: Metadata): string | undefined {
  const portal = metadata?.email?.browserExtract?.vendor;
  const name = portal ? (portal.name ?? portal.domain) : senderAddress(metadata);
  return name?.toUpperCase();
}

/** Web address of the sender's organization: of `mail.shop.com` and `mail.shop.co.uk` the first label is left out. */
export function senderDomainUrl(address: string): string {
  const host = address.split('@')[1];
  if (!host) return '';
  const { domain, subdomain } = parseHost(host);
  // Deeper hosts and names with a hyphen stay whole, as in the vendors stored so far.
  const isCut = domain && /^[\w.]+$/.test(domain) && subdomain && !subdomain.includes('.');
  return `https://${isCut ? domain : host}`;
}

interface VendorCandidate {
  key: string;
  name: string;
  domain: string;
  senderEmail?: string;
  /** The portal from which the document was fetched. */
  extractedFrom?: string;
}

function vendorCandidate(metadata: Metadata): VendorCandidate | undefined {
  const email = metadata?.email;
  if (!email) return undefined;
  const portal = email.browserExtract;
  const senderEmail = senderAddress(metadata);
  return {
    key: vendorKey(metadata) ?? '',
    name: [portal?.vendor.name, getMailSender(email).name, senderEmail?.split('@')[1]].find(Boolean) ?? UNKNOWN_VENDOR,
    domain: portal?.vendor.domain ?? (senderEmail ? senderDomainUrl(senderEmail) : ''),
    senderEmail,
    extractedFrom: portal?.via,
  };
}

export interface VendorMatch {
  vendor?: Vendor;
  shouldAutoAccept: boolean;
  shouldAutoIgnore: boolean;
}

/** The vendor of a mailed document, made anew for a sender that no vendor of the organization fits. */
export async function findOrCreateVendor(
  organization: Organization,
  metadata: Metadata,
  date: Date | undefined,
): Promise<VendorMatch> {
  const candidate = vendorCandidate(metadata);
  if (!candidate?.key) return { shouldAutoAccept: false, shouldAutoIgnore: false };

  const vendors = listLoaded(organization.vendors.$isLoaded ? organization.vendors : undefined);
  // Earlier versions on two devices may have made two. What was decided about one of them holds for all mails.
  const sameKey = vendors.filter(({ key }) => key === candidate.key);
  const vendor =
    sameKey.find(({ acceptanceMode }) => acceptanceMode === 'ignored' || acceptanceMode === 'auto_accepted') ??
    sameKey[0] ??
    vendors.find((each) => matchesVendor(metadata, each)) ??
    (await addVendor(organization, candidateFields(candidate, date)));
  const { lastInvoiceReceivedAt: latest } = vendor;
  if (date && (!latest || latest < date)) vendor.$jazz.set('lastInvoiceReceivedAt', date);
  return {
    vendor,
    shouldAutoAccept: vendor.acceptanceMode === 'auto_accepted',
    shouldAutoIgnore: vendor.acceptanceMode === 'ignored',
  };
}

function candidateFields({ key, name, domain, senderEmail, extractedFrom }: VendorCandidate, date?: Date) {
  // A portal writes for many vendors: its address says nothing about this one.
  const rule = senderEmail && !extractedFrom && { emailFrom: [{ type: '=', value: escapeGlob(senderEmail) }] };
  return {
    key,
    name,
    domain,
    detectRules: rule ? [rule] : [],
    ignoreRules: [],
    acceptanceMode: 'manual_review',
    hasInteracted: false,
    lastInvoiceReceivedAt: date,
  } as const;
}
