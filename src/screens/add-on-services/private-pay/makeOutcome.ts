import { getString } from '@/core/texts/getString';
import type { CircleIconFeedbackProps } from '@/design-system/components/CircleIconFeedback';
import { makeSpinner, makeText } from '@/framework/content/commonItems';
import type { ScreenSection } from '@/framework/content/types';

interface Outcome {
  status: CircleIconFeedbackProps['status'];
  title: string;
  subtitle: string;
  disclaimer?: string;
  isBusy?: boolean;
}

/** The state of a private payment or its cancellation, centred on the screen. */
export function makeOutcome({ status, title, subtitle, disclaimer, isBusy }: Outcome): ScreenSection[] {
  return [
    { data: [{ type: 'circleIconFeedback', key: 'headerIcon', props: { status, size: 'S' } }] },
    {
      data: [
        { type: 'titleTextLarge', key: 'headerTitle', props: { title, alignment: 'center' } },
        makeText('subtitle', subtitle, 'center'),
        disclaimer && {
          type: 'disclaimerText',
          key: 'disclaimer',
          props: { text: disclaimer, alignment: 'center' },
        },
        isBusy && makeSpinner('loadingIndicator'),
      ],
    },
  ];
}

export const describeErrorCode = (errorCode: number | string | undefined): string | undefined =>
  errorCode === undefined ? undefined : getString('generic_error_code__format', { errorCode });
