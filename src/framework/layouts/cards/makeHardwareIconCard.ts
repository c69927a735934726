import { makeCard } from '../../content/commonItems';
import type { PropsOf } from '../../content/types';

interface HardwareIconCard {
  title: string;
  hardwareUri: string;
  tagline?: string;
  key?: string;
  statusTagText?: string;
  callToActionProps?: PropsOf<'callToAction'>;
}

export function makeHardwareIconCard(card: HardwareIconCard) {
  const { title, hardwareUri, tagline, key = `hardwareIconCard_${title}`, callToActionProps } = card;
  return makeCard(key, [
    { type: 'hardware', key: `${key}_row_1`, props: { hardwareUri, isInteractive: false, title, tagline } },
    card.statusTagText && {
      type: 'statusTag',
      key: `${key}_statusTag_row`,
      props: { status: 'warning', size: 'S', showIcon: true, label: card.statusTagText },
    },
    callToActionProps?.onPress && {
      type: 'callToAction',
      key: `${key}_callToAction_row`,
      props: callToActionProps,
    },
  ]);
}
