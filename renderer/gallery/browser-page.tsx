import { type FormEvent, useState } from 'react';
import { browserActions } from '#renderer/browser/browser-actions.ts';
import { selectedTab, useBrowserSnapshot } from '#renderer/browser/browser-state.ts';
import { EmbeddedBrowserPanel } from '#renderer/browser/embedded-browser-panel.tsx';
import { useEmbeddedSurfaceClaim } from '#renderer/browser/use-embedded-surface-claim.ts';
import { useTheme } from '#renderer/data/theme.ts';
import { Button } from '#renderer/kit/button.tsx';
import { Input } from '#renderer/kit/input.tsx';
import { Label } from '#renderer/kit/label.tsx';
import { PageHeader } from '#renderer/kit/page-header.tsx';
import { Switch } from '#renderer/kit/switch.tsx';
import { rpcClient } from '#renderer/rpc.ts';

type Report = Parameters<typeof rpcClient.sampleRuns.report>[0];

const reports: Omit<Report, 'id'>[] = [
  { status: 'scraping', documentsFound: 3 },
  { status: 'needs-dynamic-configuration' },
  { status: 'success', documentsFound: 12 },
  { status: 'error', error: 'The page with the invoices did not open' },
  { status: 'needs-auth' },
  { status: 'cancelled' },
];

/** The collection browser with runs that do nothing, inside this page or in its own window. */
export function BrowserPage() {
  useTheme();
  const snapshot = useBrowserSnapshot();
  const [isEmbedded, setIsEmbedded] = useState(true);
  const tab = selectedTab(snapshot);
  return (
    <div className="flex h-full bg-surface">
      {isEmbedded && <SurfaceClaim />}
      <div className="flex w-80 shrink-0 flex-col border-r border-line">
        <PageHeader title="Browser">
          <Button size="sm" variant="outline" onClick={browserActions.toggle}>
            {snapshot.visible ? 'Hide' : 'Show'}
          </Button>
        </PageHeader>
        <div className="grid gap-4 overflow-y-auto p-4">
          <Label className="flex items-center justify-between">
            Inside this page
            <Switch checked={isEmbedded} onCheckedChange={setIsEmbedded} />
          </Label>
          <StartForm />
          {tab && <RunControls id={tab.id} />}
        </div>
      </div>
      {snapshot.mode === 'embedded' && snapshot.visible && (
        <div className="flex min-w-0 flex-1 flex-col">
          <EmbeddedBrowserPanel />
        </div>
      )}
    </div>
  );
}

function SurfaceClaim(): null {
  useEmbeddedSurfaceClaim();
  return null;
}

function StartForm() {
  const [url, setUrl] = useState('https://example.com');
  const start = (event: FormEvent) => {
    event.preventDefault();
    const title = URL.parse(url)?.hostname ?? url;
    void rpcClient.sampleRuns.start({ id: crypto.randomUUID(), title, url });
  };
  return (
    <form className="grid gap-2" onSubmit={start}>
      <Input aria-label="Address" value={url} onChange={({ target }) => setUrl(target.value)} />
      <Button type="submit">Start a run</Button>
    </form>
  );
}

function RunControls({ id }: { id: string }) {
  return (
    <div className="grid gap-2">
      <Button variant="outline" onClick={() => void rpcClient.sampleRuns.askForSignIn({ id })}>
        Ask for sign-in
      </Button>
      {reports.map((report) => (
        <Button
          key={report.status}
          variant="outline"
          onClick={() => void rpcClient.sampleRuns.report({ id, ...report })}
        >
          Report “{report.status}”
        </Button>
      ))}
      <Button variant="outline" onClick={() => void rpcClient.sampleRuns.end({ id })}>
        End the run
      </Button>
    </div>
  );
}
