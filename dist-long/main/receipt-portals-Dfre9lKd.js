// main/mail/receipt-portals.ts
/** Mails that were looked through by other rules are looked through again. */
var readReceiptRules = () => [
	"PADDLE_MAIL_DOMAIN",
	"PADDLE_PORTAL_URL",
	"SUMUP_SENDER",
	"SUMUP_RECEIPT_URL"
].map((name) => process.env[name]).join(" ");
function isPaddleSender(address) {
	const domain = process.env["PADDLE_MAIL_DOMAIN"];
	return Boolean(domain) && ["@", "."].some((start) => address.toLowerCase().endsWith(`${start}${domain}`));
}
/** Whether a mail without a document may lead to one. */
function isVendorPortalSender(address) {
	const sumUpSender = process.env["SUMUP_SENDER"];
	return isPaddleSender(address) || Boolean(sumUpSender) && address.toLowerCase().includes(sumUpSender ?? "");
}
/**
* The page of the receipt that a mail announces. Anybody can send a mail, so nothing else is ever opened: of the link
* only the path counts, on the site that we know.
*/
function findVendorPortalLink({ text, html, from }) {
	const find = (portal, site, path) => {
		if (!site) return void 0;
		const link = new RegExp(`https?://${new URL(site).host.replaceAll(".", String.raw`\.`)}(${path})`);
		const [, found] = [text, html].map((body) => link.exec(String(body ?? ""))).find(Boolean) ?? [];
		return found === void 0 ? void 0 : {
			portal,
			url: new URL(site).origin + found.replaceAll("&amp;", "&")
		};
	};
	const { PADDLE_PORTAL_URL: paddleUrl, SUMUP_RECEIPT_URL: sumUpUrl } = process.env;
	return (isPaddleSender(from?.value[0]?.address ?? "") ? find("paddle", paddleUrl, String.raw`/(?:invoice|receipt)/\d+/[\w-]+`) : void 0) ?? find("sumup", sumUpUrl, String.raw`/pos/public/v1/[^\s"'<>]{0,300}/receipt/sale:[^\s"'<>]{0,300}`);
}
export { isVendorPortalSender as n, readReceiptRules as r, findVendorPortalLink as t };

//# sourceMappingURL=receipt-portals-Dfre9lKd.js.map