import { useCallback, useEffect, useRef, useState } from 'react';
import { openPicker } from '#renderer/browser/open-picker.ts';
import { PageContextMenu } from '#renderer/browser/page-context-menu.tsx';
import { PageDialogCard } from '#renderer/browser/page-dialog-card.tsx';
import { PageOutcomeNotice } from '#renderer/browser/page-outcome-notice.tsx';
import { PageSuggestions, type PageSuggestionsProps } from '#renderer/browser/page-suggestions.tsx';
import { PageTroubleNotice } from '#renderer/browser/page-trouble-notice.tsx';
import { connectTab, type TabConnection } from '#renderer/browser/tab-connection.ts';
import { forwardKeys, forwardMouse } from '#renderer/browser/tab-input.ts';
import { pageKey, pageKeyStop } from '#renderer/browser/use-page-key.ts';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import type {
  ContextMenuTarget,
  PageDialog,
  PageOutcome,
  PagePlace,
  PageTrouble,
  TabViewEvent,
  TabViewInput,
} from '#shell/shared/tab-view-messages.ts';

const placeBelow = (pressed: { x: number; y: number }, { dx, dy, width, height }: PagePlace) => ({
  left: pressed.x + dx,
  top: pressed.y + dy + height,
  minWidth: width,
});

interface PageCanvasProps {
  tabId: string;
  /** The keyboard is the page's as soon as it is shown. */
  takesKeys?: boolean;
  className?: string;
}

/** A vendor's page, shown and used as in a browser. It fills its parent and gives the tab that size. */
export function PageCanvas({ tabId, takesKeys = false, className }: PageCanvasProps) {
  const { t } = useI18n();
  const layer = useRef<HTMLDivElement>(null);
  const canvas = useRef<HTMLCanvasElement>(null);
  const keys = useRef<HTMLTextAreaElement>(null);
  const files = useRef<HTMLInputElement>(null);
  const connection = useRef<TabConnection>(undefined);
  const [menu, setMenu] = useState<{ target: ContextMenuTarget; x: number; y: number }>();
  const [dialog, setDialog] = useState<PageDialog>();
  const [trouble, setTrouble] = useState<PageTrouble>();
  const [outcome, setOutcome] = useState<PageOutcome>();
  const [suggestions, setSuggestions] = useState<Omit<PageSuggestionsProps, 'onPick'>>();

  const send = useCallback((input: TabViewInput) => connection.current?.send(input), []);
  const focusPage = useCallback(() => keys.current?.focus({ preventScroll: true }), []);

  useEffect(() => {
    if (!canvas.current || !keys.current) return;
    forwardMouse(canvas.current, keys.current, send);
    forwardKeys(keys.current, send);
  }, [send]);

  useEffect(() => {
    const view = canvas.current;
    const area = layer.current;
    if (!view || !area) return undefined;

    const pressed = { x: 0, y: 0 };
    const notePress = ({ offsetX: x, offsetY: y }: MouseEvent) => {
      Object.assign(pressed, { x, y });
      setSuggestions(undefined);
      setOutcome(undefined);
    };
    const receive = (event: TabViewEvent) => {
      switch (event.type) {
        case 'pointer':
          view.style.cursor = event.cursor;
          // The browser shows it after a moment, as everywhere.
          view.title = event.tip;
          break;
        case 'copied':
          void navigator.clipboard.writeText(event.text);
          break;
        case 'picker':
          openPicker(area, pressed, event, (value) => send({ type: 'pick', value }), focusPage);
          break;
        case 'suggestions':
          setSuggestions({ ...event.suggestions, place: placeBelow(pressed, event.place) });
          break;
        case 'no-suggestions':
          setSuggestions(undefined);
          break;
        case 'menu':
          setMenu({ target: event.target, ...pressed });
          break;
        case 'dialog':
          setDialog(event.dialog);
          break;
        case 'outcome':
          setOutcome(event.outcome);
          break;
        case 'choose-files':
          if (!files.current) break;
          files.current.multiple = event.multiple;
          files.current.click();
          break;
        case 'focus':
          focusPage();
          break;
        case 'trouble':
          setTrouble(event.trouble);
          break;
      }
    };
    const connected = connectTab(tabId, view, receive);
    connection.current = connected;
    const resizing = new ResizeObserver(() => {
      const { clientWidth: width, clientHeight: height } = area;
      // A hidden place has no size; the tab keeps the last one.
      if (width > 0 && height > 0) send({ type: 'size', width, height, scale: devicePixelRatio });
    });
    resizing.observe(area);
    view.addEventListener('mousedown', notePress);
    if (takesKeys) focusPage();
    return () => {
      resizing.disconnect();
      view.removeEventListener('mousedown', notePress);
      connected.close();
      setMenu(undefined);
      setDialog(undefined);
      setTrouble(undefined);
      setOutcome(undefined);
      setSuggestions(undefined);
    };
  }, [tabId, takesKeys, send, focusPage]);

  const chooseFiles = async (chosen: File[]) => {
    send({ type: 'files', paths: await Promise.all(chosen.map((file) => window.api.getPathForFile(file))) });
  };

  return (
    <div ref={layer} data-tab-id={tabId} className={mergeClassNames('relative size-full overflow-hidden', className)}>
      <canvas ref={canvas} className="invisible block size-full" />
      <textarea
        ref={keys}
        aria-label={t('browser.title')}
        aria-keyshortcuts={pageKey}
        {...pageKeyStop}
        autoCapitalize="off"
        autoComplete="off"
        spellCheck={false}
        className="pointer-events-none absolute top-0 left-0 size-px resize-none border-0 p-0 opacity-0"
      />
      <input
        ref={files}
        type="file"
        hidden
        onChange={({ currentTarget }) => {
          void chooseFiles([...(currentTarget.files ?? [])]);
          // The same file can be chosen again.
          currentTarget.value = '';
        }}
      />
      {menu && (
        <PageContextMenu {...menu} send={send} onClose={() => setMenu(undefined)} onCloseAutoFocus={focusPage} />
      )}
      {dialog && (
        <PageDialogCard
          dialog={dialog}
          onAnswer={(answer) => {
            setDialog(undefined);
            send({ type: 'answer', ...answer });
            focusPage();
          }}
        />
      )}
      {suggestions && (
        <PageSuggestions
          {...suggestions}
          onPick={(value) => {
            setSuggestions(undefined);
            send({ type: 'pick', value });
          }}
        />
      )}
      {outcome && <PageOutcomeNotice outcome={outcome} send={send} onClose={() => setOutcome(undefined)} />}
      {trouble && <PageTroubleNotice trouble={trouble} send={send} />}
    </div>
  );
}
