import { useEffect, useRef } from 'react';
import { useLocation, useParams } from 'react-router';
import { postJson } from '#renderer/web-api.ts';

/** Of the build: stands for the program in the addresses of pages. Without it nothing is sent. */
const pageOrigin = import.meta.env.VITE_WEB_ANALYTICS_PAGE_ORIGIN as string | undefined;

function send(record: Record<string, unknown>): void {
  if (!pageOrigin) return;
  const url = pageOrigin + location.hash.replace('#', '');
  postJson('/vc', { ...record, url }).catch((error: unknown) => console.debug('A page view was not sent', error));
}

const isPlain = (value: unknown) => value === null || ['string', 'number', 'boolean'].includes(typeof value);

/** Web analytics keeps simple values only. */
export function sendWebEvent(name: string, data: Record<string, unknown>): void {
  send({ name, data: Object.fromEntries(Object.entries(data).filter(([, value]) => isPlain(value))) });
}

/** The path with names in place of ids: "/org/[orgId]/collect". */
export function routePattern(path: string, parameters: Readonly<Record<string, string | undefined>>): string {
  const names = new Map(Object.entries(parameters).map(([name, value]) => [value, name]));
  const segments = path.split('/').map((segment) => {
    const name = names.get(segment);
    return segment && name ? `[${name}]` : segment;
  });
  return segments.join('/').replace(/\/$/, '');
}

/** Reports each page once when it opens. */
export function WebAnalytics(): null {
  const { pathname } = useLocation();
  const route = routePattern(pathname, useParams());
  const lastSent = useRef<string>(undefined);

  useEffect(() => {
    if (lastSent.current === route) return;
    lastSent.current = route;
    send({ route });
  }, [route]);
  return null;
}
