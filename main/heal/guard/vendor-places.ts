import { isInLocalNetwork, namesMachine } from '#main/heal/guard/local-network.ts';
import { findSite } from '#main/plugin-format/sites.ts';
import { decodePercents } from '#main/system/parse-text.ts';

/** Thousands of invoices on one page have no more. */
const maxAddresses = 20_000;

/** Another port of the same machine belongs to another program. */
function findPlace(address: string): string {
  const { port } = new URL(address);
  return (findSite(address) ?? '') + (port && namesMachine(address) ? `:${port}` : '');
}
const folderOf = (address: string) => new URL('.', address).href;

/** Where a vendor's portal lies, and what it says of other places. */
export class VendorPlaces {
  private readonly own: ReadonlySet<string>;
  private readonly addresses: readonly string[];
  /** Without them its pages show nothing. */
  private readonly sources = new Set<string>();
  private readonly named = new Set<string>();
  private readonly folders = new Set<string>();
  private readonly local = new Map<string, Promise<boolean>>();

  constructor(addresses: readonly string[]) {
    this.addresses = addresses;
    this.own = new Set(addresses.map(findPlace));
  }

  /** What requests may go to whatever they hold. */
  isOpen(address: string): boolean {
    return this.own.has(findPlace(address)) || this.sources.has(new URL(address).host);
  }

  /** For scripts, which know the same by the ends of host names. */
  listOpen(): string[] {
    return [...this.own, ...this.sources];
  }

  /** Portals have no business on this computer or in its network, unless they lie there themselves. */
  async isWithinReach(address: string): Promise<boolean> {
    return !(await this.isLocal(address)) || (await Promise.all(this.addresses.map(this.isLocal))).includes(true);
  }

  learnSource(address: string): void {
    this.sources.add(new URL(address).host);
  }

  /** Apps load their parts one by one. */
  learnFile(address: string): void {
    this.folders.add(folderOf(address));
  }

  /** A server that repeats what it was asked has not named it. */
  learnAddresses(text: string, question: string): void {
    const asked = decodePercents(question);
    const plain = text.replaceAll(String.raw`\/`, '/').replaceAll(/&amp;|\\u0026/gi, '&');
    for (const [address] of plain.matchAll(/https?:\/\/[^\s"'<>\\`]+/gi)) {
      if (this.named.size >= maxAddresses || !URL.canParse(address)) continue;
      const { href, hostname } = new URL(address);
      if (this.isOpen(href) || !asked.includes(hostname)) this.named.add(href);
    }
  }

  /** Exactly so: whatever somebody adds could tell of the account. */
  isNamed(address: string): boolean {
    return URL.canParse(address) && this.named.has(new URL(address).href);
  }

  isPartOfApp(address: string): boolean {
    return !new URL(address).search && this.folders.has(folderOf(address));
  }

  private readonly isLocal = (address: string): Promise<boolean> => {
    const { hostname } = new URL(address);
    const known = this.local.get(hostname) ?? isInLocalNetwork(address);
    this.local.set(hostname, known);
    return known;
  };
}

/** All web addresses in the texts of a value, which may have parts that only a run fills in. */
export function listAddresses(value: unknown): string[] {
  const text = (JSON.stringify(value) ?? '').replaceAll(/\{\{[^{}]*\}\}/g, 'x');
  return Array.from(text.matchAll(/https?:\/\/[\w.:-]+/gi), ([address]) => address).filter((found) =>
    URL.canParse(found),
  );
}
