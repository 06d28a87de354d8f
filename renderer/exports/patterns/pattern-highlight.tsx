import type { ExportPatterns } from '#main/exports/shared/path-pattern.ts';

/** A pattern to read, its placeholders as chips. */
export function PatternHighlight({ subPathPattern, filePattern }: ExportPatterns) {
  const path = `${[subPathPattern, filePattern].filter(Boolean).join('/')}.pdf`;
  return (
    <span className="font-mono text-small leading-5 break-words text-muted">
      {path.split(/(\{\{[^}]+\}\})/).map((part, index) =>
        part.startsWith('{{') ? (
          // oxlint-disable-next-line react/no-array-index-key -- a placeholder may stand there twice
          <span key={index} className="rounded-xs bg-success-soft px-1 text-success-ink">
            {part.slice(2, -2)}
          </span>
        ) : (
          part
        ),
      )}
    </span>
  );
}
