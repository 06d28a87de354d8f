/*
 * Shows the script editor with a sample to edit, format and view in the current theme. The text
 * lives in `script`: the editor and the formatter both write to it, and the editor displays it.
 */
import { lazy, Suspense, useState } from 'react';
import { formatSnippet } from '#renderer/code/format-snippet.ts';
import { useTheme } from '#renderer/data/theme.ts';
import { GalleryCard, Row } from '#renderer/gallery/gallery-card.tsx';
import { Button } from '#renderer/kit/button.tsx';
import { throwConfetti } from '#renderer/kit/confetti.ts';

/**
 * Loaded on first render, apart from the main bundle, so it has to stay inside the `Suspense`
 * below.
 */
const CodeEditor = lazy(() => import('#renderer/code/code-editor.tsx'));

export function ScriptSample() {
  const { resolvedTheme } = useTheme();
  // Kept on one line on purpose for the Format button, which needs something to spread out.
  const [script, setScript] = useState(
    "const rows=document.querySelectorAll('tr.invoice');return [...rows].map(r=>({id:r.dataset.id,total:r.querySelector('.sum').textContent}))",
  );
  return (
    <GalleryCard title="Script" wide>
      <Suspense fallback={<div className="h-[30px]" />}>
        <CodeEditor value={script} onChange={setScript} dark={resolvedTheme === 'dark'} />
      </Suspense>
      <Row>
        <Button variant="outline" size="sm" onClick={() => void formatSnippet(script).then(setScript)}>
          Format
        </Button>
        <Button variant="outline" size="sm" onClick={() => void throwConfetti()}>
          Confetti
        </Button>
      </Row>
    </GalleryCard>
  );
}
