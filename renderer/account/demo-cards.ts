export interface DemoCard {
  /** Where the card's edges keep their distance from the window's. */
  position: { top?: string; right?: string; bottom?: string; left?: string };
  /** In degrees. */
  rotation: number;
  invoiceId: string;
  vendor: string;
  site: string;
}

/** Invoices that fly past on the welcome page. */
export const WELCOME_DEMO_CARDS: readonly DemoCard[] = [
  {
    position: { top: '60%', left: '-18px' },
    rotation: -10,
    invoiceId: '#inv_1239475',
    vendor: 'Slack',
    site: 'slack.com',
  },
  {
    position: { top: '32px', left: '5px' },
    rotation: -3,
    invoiceId: 'INV-5124',
    vendor: 'ChatGPT',
    site: 'chatgpt.com',
  },
  {
    position: { top: '-100px', left: '25%' },
    rotation: 3,
    invoiceId: 'INV-5124',
    vendor: 'ChatGPT',
    site: 'chatgpt.com',
  },
  {
    position: { top: '-120px', right: '15%' },
    rotation: -2,
    invoiceId: 'INV-5124',
    vendor: 'ChatGPT',
    site: 'chatgpt.com',
  },
  {
    position: { top: '5%', right: '-20px' },
    rotation: 5,
    invoiceId: '202400301',
    vendor: 'Cloudflare',
    site: 'cloudflare.com',
  },
  {
    position: { top: '40%', right: '-60px' },
    rotation: 10,
    invoiceId: '#491285',
    vendor: 'Amazon',
    site: 'amazon.com',
  },
  { position: { bottom: '2%', right: '-50px' }, rotation: -3, invoiceId: 'DC5934', vendor: 'Uber', site: 'uber.com' },
  {
    position: { bottom: '-80px', right: '30%' },
    rotation: 4,
    invoiceId: '#2301582',
    vendor: 'GitHub',
    site: 'github.com',
  },
  {
    position: { bottom: '-140px', left: '10%' },
    rotation: -8,
    invoiceId: 'INV-5124',
    vendor: 'Vercel',
    site: 'vercel.com',
  },
];
