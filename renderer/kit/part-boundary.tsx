import { Children, Component, type ErrorInfo, type ReactNode } from 'react';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface PartBoundaryProps {
  children?: ReactNode;
  /** What stands in for the part. */
  renderFailure?: (error: unknown) => ReactNode;
  onFailure?: (error: unknown, info: ErrorInfo) => void;
}

interface PartBoundaryState {
  failure?: { readonly error: unknown } | undefined;
  /** Those that were drawn last. */
  children?: ReactNode;
}

/** One row, card or dialog that cannot be drawn fails by itself. It is tried again when it is to be drawn anew. */
export class PartBoundary extends Component<PartBoundaryProps, PartBoundaryState> {
  override state: PartBoundaryState = {};

  static getDerivedStateFromError(error: unknown): PartBoundaryState {
    return { failure: { error } };
  }

  static getDerivedStateFromProps({ children }: PartBoundaryProps, state: PartBoundaryState): PartBoundaryState | null {
    return children === state.children ? null : { failure: undefined, children };
  }

  override componentDidCatch(error: unknown, info: ErrorInfo): void {
    console.error('A part of the page cannot be drawn', error);
    this.props.onFailure?.(error, info);
  }

  override render() {
    const { children, renderFailure = () => <PartFailure /> } = this.props;
    const { failure } = this.state;
    return failure ? renderFailure(failure.error) : children;
  }
}

function PartFailure() {
  const { t } = useI18n();
  return <p className="truncate px-4 py-3 text-ui text-muted">{t('dialogs.partFailed')}</p>;
}

/** For several parts beside each other. */
export const PartBoundaries = ({ children, ...rest }: PartBoundaryProps) =>
  Children.map(children, (part) => <PartBoundary {...rest}>{part}</PartBoundary>);

/** For parts that a function draws, which would otherwise fail together with its caller. */
export const Drawn = ({ draw }: { draw: () => ReactNode }) => draw();
