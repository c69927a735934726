import { Component, type ReactNode } from 'react';
import { captureException } from './captureException';

interface BoundaryProps {
  children: ReactNode;
  /** Shown instead of a crashed part; `retry` renders the part again. */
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
