import type { ReactNode } from 'react';
import { Spinner } from '#renderer/kit/spinner.tsx';

export interface ConnectingScreenProps {
  title: string;
  message: ReactNode;
}

/** Says what the program waits for. */
export function ConnectingScreen({ title, message }: ConnectingScreenProps) {
  return (
    <div className="flex flex-col items-center gap-2 text-center">
      <Spinner />
      <h1 className="text-title font-semibold">{title}</h1>
      <p className="text-body text-muted">{message}</p>
    </div>
  );
}
