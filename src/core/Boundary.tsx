import { Component, type ReactNode } from 'react';
import { captureException } from './captureException';

interface BoundaryProps {
  children: ReactNode;
  /** What shows in place of a part that has crashed; `retry` draws the part anew. */
  renderFailure: (retry: () => void) => ReactNode;
}

/** Reports a crash and keeps it to the part of the app inside. */
export class Boundary extends Component<BoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });
  override componentDidCatch(error: unknown) {
    captureException(error);
  }
  override render() {
    const { children, renderFailure } = this.props;
    return this.state.hasFailed ? renderFailure(() => this.setState({ hasFailed: false })) : children;
  }
}
