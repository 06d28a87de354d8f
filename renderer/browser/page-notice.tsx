import type { ReactNode } from 'react';

/** A line over the vendor's page, which stays in sight. */
export function PageNotice({ text, children }: { text: string; children?: ReactNode }) {
  return (
    <div
      role="status"
      className="absolute inset-x-4 bottom-4 mx-auto flex min-h-11 w-fit max-w-full items-center gap-3 rounded-lg bg-raised py-2 pr-2 pl-4 shadow-dialog"
    >
      <p className="min-w-0 text-ui break-words">{text}</p>
      {children}
    </div>
  );
}
