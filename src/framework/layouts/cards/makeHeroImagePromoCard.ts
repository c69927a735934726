import { makeScreenStack } from '../../content/makeScreenStack';
import type { PropsOf } from '../../content/types';

interface HeroImagePromoCard {
  imageSource: PropsOf<'heroImage'>['source'];
  title: string;
  description: string;
  key?: string;
  onPress?: () => void;
  /** With it, only the button can be pressed, not the card. */
  buttonTitle?: string;
  onDismiss?: () => void;
}

export function makeHeroImagePromoCard(card: HeroImagePromoCard) {
  const { imageSource, title, description, onPress, buttonTitle, onDismiss } = card;
  const { key = `heroImagePromoCard_${title}` } = card;
  const slotPress = buttonTitle ? undefined : onPress;
  return makeScreenStack(
    [
      {
        fillWholeSlotWidth: true,
        fillWholeSlotHeight: true,
        blocks: [{ type: 'heroImage', key: `${key}_row_1`, props: { source: imageSource } }],
      },
      {
        onPress: slotPress,
        blocks: [
          {
            type: 'titleDescription',
            key: `${key}_row_2`,
            props: {
              title,
              description,
              interactiveIcon: 'ExternalLinkIcon',
              isInteractive: Boolean(slotPress),
            },
          },
          onPress &&
            buttonTitle && {
              type: 'filledButtonBlock',
              key: 'bottom_button',
              props: { variant: 'left', secondaryTitle: buttonTitle, secondaryOnPress: onPress },
            },
        ],
      },
    ],
    key,
    { onDismiss, shadow: 'S' },
  );
}
