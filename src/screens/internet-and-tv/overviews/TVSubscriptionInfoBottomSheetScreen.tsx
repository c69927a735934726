import { useGetLoggedInCustomer } from '@/api-client';
import type { FixedSubscription } from '@/api-client/services/fixed-subscription-v2/types';
import { pricePerMonth } from '@/core/format/pricePerMonth';
import { getPriceFromFixedSubscriptionv2 } from '@/core/prices';
import { getString } from '@/core/texts/getString';
import { makeSpinner, makeText } from '@/framework/content/commonItems';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem } from '@/framework/content/types';
import { concatAndLocalizeRoles } from '@/framework/layouts/cards/makeFTVSubscriptionUsersCard';
import type { ScreenProps } from '@/framework/navigation/types';
import { BaseBottomSheetScreen } from '@/framework/sheets/BaseBottomSheetScreen';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { failureWithoutData } from '@/screens/shared/reading/queryState';
import type { IdentityRow } from './getUserRoles';
import { useBasicSubscriptionData } from './useBasicSubscriptionData';

const makeCanvas = (key: string, blocks: ContentItem[]) =>
  makeScreenStack(
    blocks.map((block) => ({ blocks: [block] })),
    key,
    { canvas: true },
  );

function makeProductStack({ mainProduct }: FixedSubscription): ContentItem {
  const price = getPriceFromFixedSubscriptionv2(mainProduct).monthlyEffectivePrice;
  return makeCanvas('product', [
    { type: 'subtitleText', key: 'product_title', props: { title: getString('generic_subscription') } },
    {
      type: 'listStrongTextLeftRightInfo',
      key: 'product_price',
      props: {
        textLeft: mainProduct?.names?.text ?? '',
        textRight: '',
        info: price ? pricePerMonth(price) : undefined,
      },
    },
    makeText('product_description', getString('TVSubscriptionInfoBottomSheetScreen:jorvo_description')),
  ]);
}

const makeRolesStack = (people: IdentityRow[]): ContentItem =>
  makeCanvas('roles', [
    { type: 'subtitleText', key: 'roles_title', props: { title: getString('generic_roles') } },
    ...people.map(
      ({ id, fullName, userRoles }): ContentItem => ({
        type: 'descriptionInfoText',
        key: `roles_${id}`,
        props: { description: fullName, info: concatAndLocalizeRoles(userRoles) },
      }),
    ),
  ]);

/** The product, the price and the people of a TV subscription. */
export function TVSubscriptionInfoBottomSheetScreen({
  params: { subscriptionId },
  navigation,
}: ScreenProps<'TVSubscriptionInfoBottomSheetScreen'>) {
  const { subscriptionInfo, failure, refetch, userRoles } = useBasicSubscriptionData(subscriptionId);
  const customer = useGetLoggedInCustomer();

  const makeDetails = (): ContentItem[] => {
    if (failure) return [makeReadErrorCard(failure, refetch)];
    if (!subscriptionInfo || customer.isPending) return [makeSpinner('loading')];
    const customerFailure = failureWithoutData(customer);
    return [
      makeProductStack(subscriptionInfo),
      customerFailure ? makeReadErrorCard(customerFailure, refetch) : makeRolesStack(userRoles),
    ];
  };
  const content = [{ title: getString('generic_details'), data: makeDetails() }];
  return (
    <BaseBottomSheetScreen
      topPadding="M"
      bottomPadding="L"
      onDismiss={() => navigation.pop()}
      content={content}
    />
  );
}
