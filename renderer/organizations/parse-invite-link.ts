import { parseInviteLink as parse } from 'jazz-tools';

/** Undefined for a text that is no invite link. Its host does not matter: the site is only the link's carrier. */
export function parseInviteLink(text: string): ReturnType<typeof parse> {
  return URL.canParse(text) ? parse(text) : undefined;
}
