import { Component, type ReactNode } from 'react';
import { captureException } from '@/core/captureException';
import { StartFailure } from './StartFailure';

/** Reports what escapes every screen, and offers to draw the app anew. */
export class ErrorBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });
  override componentDidCatch(error: unknown) {
    captureException(error);
  }
  override render() {
    if (this.state.hasFailed) return <StartFailure onRetry={() => this.setState({ hasFailed: false })} />;
    return this.props.children;
  }
}
