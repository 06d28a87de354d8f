import type { ReactNode } from 'react';
import appIconUrl from '#renderer/icon.svg?inline';

export interface ConnectingScreenProps {
  title: string;
  message: ReactNode;
}

/** Says what the program waits for. The icon stands where `.start-mark` has shown it before. */
export function ConnectingScreen({ title, message }: ConnectingScreenProps) {
  return (
    <div className="grid justify-items-center text-center">
      <div className="relative grid size-24 place-items-center">
        <div className="absolute inset-0 animate-arrive">
          <svg viewBox="0 0 96 96" fill="none" strokeWidth={2} aria-hidden className="animate-spin">
            <circle cx={48} cy={48} r={46} className="stroke-line" />
            <path d="M15.5 15.5a46 46 0 0 1 65 0" strokeLinecap="round" className="stroke-accent" />
          </svg>
        </div>
        <img src={appIconUrl} alt="Quillkite" width={56} height={56} draggable={false} />
      </div>
      <div className="mt-5 animate-arrive">
        <h1 className="text-title font-semibold">{title}</h1>
        <p className="mt-1 text-body text-muted">{message}</p>
      </div>
    </div>
  );
}
