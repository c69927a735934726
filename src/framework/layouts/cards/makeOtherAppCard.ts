import type { ProductIconName } from '@/design-system/product-icons';
import type { PropsOf } from '../../content/types';
import { makeScreenStack } from '../makeScreenStack';

type StatusTag = PropsOf<'statusTag'>;

/** A card that leads into another app. */
export function makeOtherAppCard(
  title: string,
  tagline: string,
  productIcon: ProductIconName,
  callToActionProps: PropsOf<'callToAction'>,
  key = `otherApp_${title}`,
  onPress?: () => void,
  status?: { details: string; state?: StatusTag['status'] },
) {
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
