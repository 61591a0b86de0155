import { Component, type ReactNode } from 'react';
import { reportFault } from '@/framework/core/faults';

interface Props {
  /** Rendered in place of the children once they have thrown. `retry` mounts them anew. */
  fallback: (retry: () => void) => ReactNode;
  children: ReactNode;
}

/** Keeps an error that is thrown while rendering from unmounting the whole app, and reports it. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    reportFault(error);
  }

  private readonly retry = () => this.setState({ hasFailed: false });

  override render() {
    return this.state.hasFailed ? this.props.fallback(this.retry) : this.props.children;
  }
}
