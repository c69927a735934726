import type { SimCardFormName } from '@/api-client/value-sets';
import { formatMsisdn } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem, OptionalItem } from '@/framework/content/types';
import { makeAddressStack } from '../order/makeSimOrderContent';

interface Replacement {
  msisdn: string;
  newSimSupport: SimCardFormName;
  customer: { fullName?: string; initials?: string };
  isLoading: boolean;
  feeRow: OptionalItem;
  /** Why there is no fee. */
  problem?: ContentItem;
}

/** Who gets the new card, what it costs and where it goes. */
export function makeReplaceSimCardContent(replacement: Replacement) {
  const { msisdn, newSimSupport, customer, isLoading, feeRow, problem } = replacement;
  const { fullName, initials = '' } = customer;
  const number = formatMsisdn(msisdn);
  const user: ContentItem = fullName
    ? {
        type: 'avatarIcon',
        key: 'avatar',
        props: { title: fullName, tagline: number, initials, isInteractive: false },
      }
    : {
        type: 'circleIcon',
        key: 'avatar',
        props: { title: number, icon: 'PersonIcon', isInteractive: false },
      };
  const isSentByPost = newSimSupport === 'DEFAULT';
  const operationInfo = makeScreenStack(
    [
      { blocks: [user] },
      {
        blocks: [
          { type: 'titleText', key: 'sim_replace_title', props: { title: getString('sim_replace_title') } },
          feeRow,
        ],
      },
    ],
    'operationInfo',
    { isLoading },
  );
  return makeScreenContent([
    {
      data: [
        operationInfo,
        problem,
        isSentByPost && {
          type: 'disclaimerText',
          key: 'sim_replace_delivery_info',
          props: { text: getString('sim_delivery_info') },
        },
      ],
    },
    { key: 'sim_delivery_address', data: [isSentByPost && makeAddressStack()] },
  ]);
}
