import { memo, useEffect, useRef, useState } from 'react';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { useRpcSubscription } from '#renderer/rpc-subscription.ts';
import { rpcClient } from '#renderer/rpc.ts';

interface LogLine {
  readonly number: number;
  readonly text: string;
}

/** Nobody reads further back here: the log file has it all. */
const linesKept = 1000;
const pauseMs = 100;

/** What runs write to the log while it is open. It stays at the end unless somebody reads further up. */
export function DebugLogList() {
  const [lines, setLines] = useState<readonly LogLine[]>([]);
  const waiting = useRef<LogLine[]>([]);
  const count = useRef(0);
  useRpcSubscription<{ message: string }>(
    () => rpcClient.debug.logs(),
    ({ message }) => void waiting.current.push({ number: count.current++, text: message }),
    [],
  );
  useEffect(() => {
    const timer = setInterval(() => {
      if (waiting.current.length === 0) return;
      const added = waiting.current.splice(0);
      setLines((current) => [...current, ...added].slice(-linesKept));
    }, pauseMs);
    return () => clearInterval(timer);
  }, []);
  return (
    <div className="flex max-h-100 min-h-20 flex-col-reverse overflow-auto rounded-md border border-line bg-hover [contain-intrinsic-size:auto_5rem] [content-visibility:auto]">
      {/* Reversed, the box begins at its end. */}
      <pre className="mb-auto px-3 py-2 font-mono text-small select-text">
        {lines.map(({ number, text }) => (
          <TerminalLine key={number} text={text} />
        ))}
      </pre>
    </div>
  );
}

const styles: Readonly<Partial<Record<string, string>>> = {
  1: 'font-semibold',
  32: 'text-success-ink',
  33: 'text-warning-ink',
  34: 'text-accent-ink',
  90: 'text-muted',
};

/** Text in the colours that it has in a terminal: each is switched on by its number, and all are off after 0. */
function readTerminalText(line: string) {
  let active: (string | undefined)[] = [];
  return line.split('\u001B[').map((part, place) => {
    const [, code, text = part] = /^(\d*)m(.*)$/s.exec(place === 0 ? '' : part) ?? [];
    if (code !== undefined) active = Number(code) === 0 ? [] : [...active, styles[code]];
    return { place, text, className: mergeClassNames(active) };
  });
}

const TerminalLine = memo(function TerminalLine({ text: line }: { text: string }) {
  return (
    <div>
      {readTerminalText(line).map(({ place, text, className }) => (
        <span key={place} className={className}>
          {text}
        </span>
      ))}
    </div>
  );
});
