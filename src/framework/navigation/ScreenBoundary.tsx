import { Component, type ReactNode } from 'react';
import { captureException } from '@/core/captureException';
import { getString } from '@/core/texts/getString';
import { Button } from '@/design-system/components/Button';
import { Message } from './Message';

/** Keeps a screen's failure to that screen: the others, the header and the tabs still work. */
export class ScreenBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });
  override componentDidCatch(error: unknown) {
    captureException(error);
  }
  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <Message icon="WarningCircleOutlineIcon" title={getString('generic_something_went_wrong')}>
        <Button
          type="secondary"
          label={getString('generic_try_again')}
          onPress={() => this.setState({ hasFailed: false })}
        />
      </Message>
    );
  }
}
