import { lookup } from 'node:dns/promises';
import { BlockList, isIP } from 'node:net';

const own = new BlockList();
for (const [network, prefix] of [
  ['0.0.0.0', 8],
  ['10.0.0.0', 8],
  ['100.64.0.0', 10],
  ['127.0.0.0', 8],
  ['169.254.0.0', 16],
  ['172.16.0.0', 12],
  ['192.168.0.0', 16],
] as const) {
  own.addSubnet(network, prefix);
}
own.addAddress('::', 'ipv6');
own.addAddress('::1', 'ipv6');
own.addSubnet('fc00::', 7, 'ipv6');
own.addSubnet('fe80::', 10, 'ipv6');

const isOwn = (address: string) => own.check(address, isIP(address) === 6 ? 'ipv6' : 'ipv4');
const readHost = (address: string) => new URL(address).hostname.replaceAll(/^\[|\]$/g, '');

/** Whether the address names no site but a machine, whose services have nothing in common but their host. */
export function namesMachine(address: string): boolean {
  const host = readHost(address);
  return isIP(host) !== 0 || !host.includes('.') || /\.(?:localhost|local|internal)\.?$/.test(host);
}

/** Whether a server lies on this computer or in its network. Any name can lead there. */
export async function isInLocalNetwork(address: string): Promise<boolean> {
  const host = readHost(address);
  if (isIP(host) !== 0) return isOwn(host);
  if (/(?:^|\.)localhost\.?$/.test(host)) return true;
  // A name that only a proxy knows leads out.
  const found = await lookup(host, { all: true }).catch(() => []);
  return found.some(({ address: number }) => isOwn(number));
}
