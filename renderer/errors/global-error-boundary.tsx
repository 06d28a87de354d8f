import { Component, type ErrorInfo, type PropsWithChildren, useEffect, useState } from 'react';
import { ErrorFallback } from '#renderer/errors/error-fallback.tsx';
import { reportAppError } from '#renderer/errors/report-app-error.ts';

/** Errors that product analytics has seen already, as it watches the whole page. */
const errorsHandedToBoundary = new WeakSet<Error>();

/** Shows a way out when the page cannot be drawn any more. */
export class GlobalErrorBoundary extends Component<PropsWithChildren, { error?: Error }> {
  override state: { error?: Error } = {};

  static getDerivedStateFromError(error: unknown) {
    return { error: error instanceof Error ? error : new Error(String(error)) };
  }

  override componentDidCatch(error: Error, info: ErrorInfo): void {
    console.error('Global Error Boundary caught error:', error, info);
    if (errorsHandedToBoundary.has(error)) return;
    const { componentStack } = info;
    reportAppError(error, { componentStack }, componentStack ?? undefined);
  }

  override render() {
    const { error } = this.state;
    if (error) return <ErrorFallback error={error} resetErrorBoundary={() => location.reload()} />;
    return (
      <>
        <RuntimeErrorCatcher />
        {this.props.children}
      </>
    );
  }
}

/** After a WebAssembly error the sync framework or the PDF engine is dead, though the page may still look alive. */
function RuntimeErrorCatcher(): null {
  const [fatalError, setFatalError] = useState<Error>();

  useEffect(() => {
    const check = (error: unknown) => {
      if (!(error instanceof WebAssembly.RuntimeError)) return;
      errorsHandedToBoundary.add(error);
      setFatalError(error);
    };
    const ending = new AbortController();
    window.addEventListener('error', ({ error }) => check(error), ending);
    window.addEventListener('unhandledrejection', ({ reason }) => check(reason), ending);
    return () => ending.abort();
  }, []);

  if (fatalError) throw fatalError;
  return null;
}
