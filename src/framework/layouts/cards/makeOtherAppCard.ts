import type { ProductIconName } from '@/design-system/product-icons';
import { makeScreenStack } from '../../content/makeScreenStack';
import type { PropsOf } from '../../content/types';

type StatusTag = PropsOf<'statusTag'>;

interface OtherAppCard {
  title: string;
  tagline: string;
  productIcon: ProductIconName;
  callToActionProps: PropsOf<'callToAction'>;
  key?: string;
  onPress?: () => void;
  status?: { details: string; state?: StatusTag['status'] };
}

/** A card that leads into another app. */
export function makeOtherAppCard({
  title,
  tagline,
  productIcon,
  callToActionProps,
  key = `otherApp_${title}`,
  onPress,
  status,
}: OtherAppCard) {
  const tag: StatusTag | undefined = status && {
    label: status.details,
    status: status.state ?? 'info',
    size: 'S',
    showIcon: status.state !== 'info',
  };
  return makeScreenStack(
    [
      {
        accessibilityRole: 'link',
        blocks: [
          {
            type: 'productIcon',
            key: `${key}_row_1`,
            props: { title, tagline, productIcon, isInteractive: false, ...(tag && { status: tag }) },
          },
          { type: 'callToAction', key: `${key}_row_3`, props: callToActionProps },
        ],
      },
    ],
    key,
    { onPress },
  );
}
