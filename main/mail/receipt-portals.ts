import type { ParsedMail } from 'mailparser';

/** Payment processors whose mails hold no document, only a link to its page. */
export type ReceiptPortal = 'paddle' | 'sumup';

export interface ReceiptLink {
  readonly portal: ReceiptPortal;
  readonly url: string;
}

/** Mails that were looked through by other rules are looked through again. */
export const readReceiptRules = () =>
  ['PADDLE_MAIL_DOMAIN', 'PADDLE_PORTAL_URL', 'SUMUP_SENDER', 'SUMUP_RECEIPT_URL']
    .map((name) => process.env[name])
    .join(' ');

function isPaddleSender(address: string): boolean {
  const domain = process.env['PADDLE_MAIL_DOMAIN'];
  return Boolean(domain) && ['@', '.'].some((start) => address.toLowerCase().endsWith(`${start}${domain}`));
}

/** Whether a mail without a document may lead to one. */
export function isVendorPortalSender(address: string): boolean {
  const sumUpSender = process.env['SUMUP_SENDER'];
  return isPaddleSender(address) || (Boolean(sumUpSender) && address.toLowerCase().includes(sumUpSender ?? ''));
}

/**
 * The page of the receipt that a mail announces. Anybody can send a mail, so nothing else is ever opened: of the link
 * only the path counts, on the site that we know.
 */
export function findVendorPortalLink({ text, html, from }: ParsedMail): ReceiptLink | undefined {
  const find = (portal: ReceiptPortal, site: string | undefined, path: string) => {
    if (!site) return undefined;
    const link = new RegExp(`https?://${new URL(site).host.replaceAll('.', String.raw`\.`)}(${path})`);
    const [, found] = [text, html].map((body) => link.exec(String(body ?? ''))).find(Boolean) ?? [];
    return found === undefined ? undefined : { portal, url: new URL(site).origin + found.replaceAll('&amp;', '&') };
  };
  const { PADDLE_PORTAL_URL: paddleUrl, SUMUP_RECEIPT_URL: sumUpUrl } = process.env;
  const sender = from?.value[0]?.address ?? '';
  return (
    (isPaddleSender(sender) ? find('paddle', paddleUrl, String.raw`/(?:invoice|receipt)/\d+/[\w-]+`) : undefined) ??
    // Without a limit, a text full of half such links would take minutes.
    find('sumup', sumUpUrl, String.raw`/pos/public/v1/[^\s"'<>]{0,300}/receipt/sale:[^\s"'<>]{0,300}`)
  );
}
