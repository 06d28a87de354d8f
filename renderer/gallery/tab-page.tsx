import { useParams } from 'react-router';
import { PageCanvas } from '#renderer/browser/page-canvas.tsx';

/** One vendor tab, to try its drawing and input. */
export function TabPage() {
  const { tabId } = useParams<'tabId'>();
  return (
    <div className="grid flex-1 place-items-center bg-canvas">
      <div className="h-160 w-250 overflow-hidden rounded-lg shadow-card">{tabId && <PageCanvas tabId={tabId} />}</div>
    </div>
  );
}
