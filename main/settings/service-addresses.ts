/** Where the maker's services answer. */
export interface ServiceAddresses {
  /** WebSocket address of the sync server. */
  readonly syncServer: string;
  /** Id of the public record with the key of the plugin catalogue. Without it there is no remote catalogue. */
  readonly sharedSecretsId?: string | undefined;
  /** Web address of the maker's API; absent where only the sync server runs. */
  readonly webApi?: string | undefined;
}

let addresses: Promise<ServiceAddresses> | undefined;
let syncServerOverride: string | undefined;

/** Start-up says where they are; services that start slowly are waited for by whoever needs them. */
export function setServiceAddresses(starting: Promise<ServiceAddresses>): void {
  addresses = starting;
}

/** Gives the main process another sync server than the pages have, until it ends. */
export function setSyncServerOverride(url: string): void {
  syncServerOverride = url;
}

export async function getServiceAddresses(): Promise<ServiceAddresses> {
  if (!addresses) throw new Error('The addresses of the services are not set yet');
  return addresses;
}

/** The one of the main process. */
export async function getSyncServer(): Promise<string> {
  return syncServerOverride ?? (await getServiceAddresses()).syncServer;
}
