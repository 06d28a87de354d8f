import { findSite } from '#main/plugin-format/sites.ts';
import { decodePercents } from '#main/system/parse-text.ts';

/** What pages need from elsewhere to work, and what tells nobody anything. */
const staticTypes = new Set(['Script', 'Stylesheet', 'Font', 'Document']);

/** Shorter ones, such as "invoices", are in half of all addresses. */
const minimumPieceLength = 12;

interface Request {
  readonly url: string;
  /** The browser's word for it; "File" for one that is taken from its address without a page. */
  readonly type: string;
  readonly referrer?: string | undefined;
  /** The address whose server sent the browser on to this one. */
  readonly redirectedFrom?: string | undefined;
  /** The page asks for it in which the agent has done nothing, at this address. */
  readonly untouchedPage?: string | undefined;
}

/**
 * Where requests from the agent's browser may go: to the sites of the vendor, and to those that the vendor's pages get
 * their data from by themselves. Of everything else, pages get what carries nothing that the agent could have chosen.
 */
export class OpenPlaces {
  private readonly sites: ReadonlySet<string>;
  private readonly hosts = new Set<string>();
  private readonly addresses = new Set<string>();
  private readonly links = new Set<string>();

  constructor(sites: ReadonlySet<string>) {
    this.sites = sites;
  }

  /** A page uses it that the agent has not influenced. */
  learn(address: string, isSource: boolean): void {
    this.addresses.add(address);
    if (isSource) this.hosts.add(new URL(address).host);
  }

  /** One that stands in a page in which the agent has done nothing. */
  learnLink(address: string, page: string): void {
    if (!carriesOn(address, page)) this.links.add(address);
  }

  isOpen(address: string): boolean {
    if (!/^(?:https?|wss?):/i.test(address)) return true;
    return this.sites.has(findSite(address) ?? '') || this.hosts.has(new URL(address).host);
  }

  mayLoad({ url, type, referrer = '', redirectedFrom, untouchedPage }: Request): boolean {
    if (this.isOpen(url) || this.addresses.has(url) || (type === 'File' && this.links.has(url))) return true;
    // Portals keep their files at others. One that sends on to whatever address it is given names it in its own.
    if (redirectedFrom !== undefined) return !decodePercents(redirectedFrom).includes(new URL(url).hostname);
    return untouchedPage !== undefined && staticTypes.has(type) && !carriesOn(url + referrer, untouchedPage);
  }
}

/** Whether something of the page's own address, which the agent may have made up, stands in what the page sends. */
function carriesOn(sent: string, page: string): boolean {
  const { pathname, search, hash } = new URL(page);
  const pieces = decodePercents(pathname + search + hash).split(/[/?&=#]/);
  return pieces.some((piece) => piece.length >= minimumPieceLength && decodePercents(sent).includes(piece));
}
