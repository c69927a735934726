import { getString } from '@/core/texts/getString';
import type { CircleIconFeedbackProps } from '@/design-system/components/CircleIconFeedback';
import { makeText } from '@/framework/content/commonItems';
import type { ContentItem, ScreenSection } from '@/framework/content/types';

interface Outcome {
  status: CircleIconFeedbackProps['status'];
  title: string;
  subtitle: string;
  disclaimer?: string;
  isBusy?: boolean;
}

/** The state of a private payment or its cancellation, centred on the screen. */
export function makeOutcome({ status, title, subtitle, disclaimer, isBusy }: Outcome): ScreenSection[] {
  const texts: ContentItem[] = [
    { type: 'titleTextLarge', key: 'headerTitle', props: { title, alignment: 'center' } },
    makeText('subtitle', subtitle, 'center'),
  ];
  if (disclaimer)
    texts.push({
      type: 'disclaimerText',
      key: 'disclaimer',
      props: { text: disclaimer, alignment: 'center' },
    });
  if (isBusy)
    texts.push({
      type: 'activityIndicator',
      key: 'loadingIndicator',
      props: { size: 'small', animating: true },
    });
  return [
    { data: [{ type: 'circleIconFeedback', key: 'headerIcon', props: { status, size: 'S' } }] },
    { data: texts },
  ];
}

export const describeErrorCode = (errorCode: number | string | undefined): string | undefined =>
  errorCode === undefined ? undefined : getString('generic_error_code__format', { errorCode });
