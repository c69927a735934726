import type { CircleIconFeedbackProps } from '@/design-system/components/CircleIconFeedback';
import { makeButton, makeGroup } from '../content/commonItems';
import { makeScreenContent } from '../content/makeScreenContent';
import type { ContentItem } from '../content/types';
import { LayoutScreen } from './LayoutScreen';

interface FeedbackButton {
  label: string;
  onPress: () => void;
}

export interface FeedbackLayoutProps {
  title: string;
  /** What the screen's header says, if it may be the same. */
  headerTitle?: string;
  body: string;
  status?: CircleIconFeedbackProps['status'];
  disclaimerText?: string;
  /** Stands under the texts. */
  contentButton?: FeedbackButton;
  primaryFooterButton: FeedbackButton;
  tertiaryFooterButton?: FeedbackButton;
}

const heading = { role: 'heading', 'aria-level': 1 } as object;

const button = (type: 'primary' | 'tertiary', { label, onPress }: FeedbackButton): ContentItem =>
  makeButton(`${type}Button`, { type, label, onPress });

/** How something went, and where to go from here. */
export function FeedbackLayout(props: FeedbackLayoutProps) {
  const { title, headerTitle, body, status = 'info', disclaimerText, contentButton } = props;
  const { primaryFooterButton, tertiaryFooterButton } = props;
  const texts: ContentItem[] = [
    {
      type: 'text',
      key: 'headerTitle',
      props: {
        ...({ type: 'Title', size: 'XS', weight: 'Bold', alignment: 'center' } as const),
        // The header's title may only name the topic, not the result.
        textProps: title && title !== headerTitle ? heading : undefined,
        children: title,
      },
    },
    {
      type: 'text',
      key: 'subtitle',
      props: { type: 'Text', size: 'S', alignment: 'center', children: body },
    },
  ];
  if (disclaimerText) {
    texts.push({
      type: 'text',
      key: 'disclaimer',
      props: {
        ...({ type: 'Text', size: 'XS', alignment: 'center', color: 'text-neutral-tertiary' } as const),
        children: disclaimerText,
      },
    });
  }
  if (contentButton) texts.push(button('tertiary', contentButton));

  const primary = button('primary', primaryFooterButton);
  const footer = tertiaryFooterButton
    ? makeGroup('footerButtons', [primary, button('tertiary', tertiaryFooterButton)])
    : primary;
  return (
    <LayoutScreen
      layout="largeMargin"
      content={makeScreenContent([
        {
          type: 'blank',
          data: [{ type: 'circleIconFeedback', key: 'headerIcon', props: { status, size: 'S' } }],
        },
        { type: 'blank', data: texts },
      ])}
      stickyFooter={footer}
    />
  );
}
