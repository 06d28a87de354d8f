import type { ReactNode } from 'react';
import type { DocumentType } from '#main/data/shared/document.ts';
import { formatCurrencyAmount } from '#renderer/kit/format-values.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** Marks what comes in, and what is paid back, apart from everything that is spent. */
function SignedAmount({ type, children }: { type: DocumentType | undefined; children: ReactNode }) {
  if (type === 'refund' || type === 'outgoing_invoice') {
    return <span className="rounded-xs bg-success-soft px-1 text-success-ink">+ {children}</span>;
  }
  if (type === 'outgoing_credit_note') {
    return <span className="rounded-xs bg-danger-soft px-1 text-danger-ink">- {children}</span>;
  }
  return children;
}

interface DocumentAmountProps {
  amount: number | undefined;
  currency?: string | undefined;
  type?: DocumentType;
}

/** Other versions and programs store an empty one as well. */
export function getDocumentCurrency(currency: string | undefined): string {
  if (!currency) return 'EUR';
  return currency;
}

export function DocumentAmount({ amount, currency, type }: DocumentAmountProps) {
  const { locale } = useI18n();
  if (typeof amount !== 'number') return null;
  return <SignedAmount type={type}>{formatCurrencyAmount(amount, getDocumentCurrency(currency), locale)}</SignedAmount>;
}
