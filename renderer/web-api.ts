import { serviceAddresses } from '#renderer/data/service-addresses.ts';
import { rpcClient } from '#renderer/rpc.ts';

/** Address of a path on the maker's web site, which is also the origin of the web API. */
export async function webAddress(path: string): Promise<string> {
  // Services that started slowly may be there by now.
  const webApi = (await serviceAddresses).webApi ?? (await rpcClient.account.getServiceAddresses()).webApi;
  if (!webApi) throw new Error('The address of the web API is not set');
  return `${webApi}${path}`;
}

/** Opens a page of the maker's web site in the user's browser. */
export async function openWebPage(path: string): Promise<void> {
  await rpcClient.app.openInBrowser({ url: await webAddress(path) });
}

/** Sends JSON. An answer with an error status is a failure, whatever its body says. `keepalive` outlives the page. */
export async function postJson(path: string, body: unknown, { keepalive = false } = {}): Promise<Response> {
  const response = await fetch(await webAddress(path), {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
    keepalive,
  });
  if (!response.ok) throw new Error(`The web API answered ${path} with status ${response.status}`);
  return response;
}
