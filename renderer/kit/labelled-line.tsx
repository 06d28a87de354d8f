import type { ReactNode } from 'react';

/** One line of a `dl` with two columns, such as the head of a mail. */
export function LabelledLine({ label, children }: { label: string; children: ReactNode }) {
  return (
    <>
      <dt className="text-muted">{label}</dt>
      <dd className="truncate">{children}</dd>
    </>
  );
}
