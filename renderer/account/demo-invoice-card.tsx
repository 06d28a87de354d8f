import type { CSSProperties } from 'react';
import { type DemoCard, WELCOME_DEMO_CARDS } from '#renderer/account/demo-cards.ts';
import { VendorTile } from '#renderer/documents/vendor-tile.tsx';
import { Favicon } from '#renderer/kit/favicon.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** For vendors whose icon cannot be had. */
const vendorIcons = new Map(
  WELCOME_DEMO_CARDS.map(({ vendor }) => [vendor, () => <VendorTile name={vendor} />] as const),
);

const lines = [0, 1, 2, 3, 4, 5, 6];

/** Looks like an invoice from afar. */
export function DemoInvoiceCard({
  card: { site, vendor, invoiceId },
  className,
  style,
}: {
  card: DemoCard;
  className?: string;
  style?: CSSProperties;
}) {
  const { t } = useI18n();
  return (
    <div
      style={style}
      className={mergeClassNames(
        'absolute flex h-[201px] w-[178px] flex-col rounded-lg bg-raised p-5 text-ink shadow-page select-none',
        className,
      )}
    >
      <div className="absolute inset-y-5 left-2 grid content-between">
        {lines.map((line) => (
          <span key={line} className="h-px w-1.5 bg-line" />
        ))}
      </div>
      <Favicon url={site} size={20} className="size-5" fallbackIcon={vendorIcons.get(vendor)} />
      <strong className="mt-4 text-body font-semibold">{t('common.invoice')}</strong>
      <span className="text-small text-muted">{invoiceId}</span>
      <span className="mt-auto text-micro text-muted">{t('dialogs.totalAmount')}</span>
      <span className="mt-1.5 h-2 w-16 rounded-full bg-press" />
      <span className="mt-1.5 h-2 w-10 rounded-full bg-hover" />
    </div>
  );
}
