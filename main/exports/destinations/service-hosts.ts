const hosts = {
  buchhaltungsbutler: 'https://webapp.buchhaltungsbutler.de',
  lexware: 'https://api.lexware.io',
  sevdesk: 'https://my.sevdesk.de',
  'datev-login': 'https://login.datev.de',
  'datev-api': 'https://api.datev.de',
  'datev-sandbox-api': 'https://sandbox-api.datev.de',
  'datev-documents': 'https://accounting-documents.api.datev.de',
};

/** At the service itself, or at its stand-in when the environment names one. */
export function serviceUrl(service: keyof typeof hosts, path: string): string {
  const standIns = process.env.QUILLKITE_EXPORT_SERVICES_URL;
  return `${standIns ? `${standIns}/${service}` : hosts[service]}${path}`;
}
