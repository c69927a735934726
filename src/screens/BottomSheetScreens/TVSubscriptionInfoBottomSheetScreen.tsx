import { useFixedsubscriptionv2getFixedSubscription, useGetLoggedInCustomer } from '@/api-client';
import type { FixedSubscription } from '@/api-client/services/fixed-subscription-v2/types';
import { pricePerMonth } from '@/core/format/pricePerMonth';
import { getPriceFromFixedSubscriptionv2 } from '@/core/prices';
import { getString } from '@/core/texts/getString';
import { makeSpinner, makeText } from '@/framework/content/commonItems';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem, ScreenSection } from '@/framework/content/types';
import { getGenericErrorCard } from '@/framework/layouts/cards/makeErrorCard';
import { concatAndLocalizeRoles } from '@/framework/layouts/cards/makeFTVSubscriptionUsersCard';
import type { ScreenProps } from '@/framework/navigation/types';
import { BaseBottomSheetScreen } from '@/framework/sheets/BaseBottomSheetScreen';
import type { IdentityRow } from '@/screens/FTVSubscriptionOverview/model/getUserRoles';
import { useBasicSubscriptionData } from '@/screens/FTVSubscriptionOverview/model/useBasicSubscriptionData';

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

const makeRolesStack = (people: IdentityRow[] | undefined): ContentItem =>
  makeCanvas('roles', [
    { type: 'subtitleText', key: 'roles_title', props: { title: getString('generic_roles') } },
    ...(people?.map(
      ({ id, fullName, userRoles }): ContentItem => ({
        type: 'descriptionInfoText',
        key: `roles_${id}`,
        props: { description: fullName, info: concatAndLocalizeRoles(userRoles) },
      }),
    ) ?? [getGenericErrorCard()]),
  ]);

/** The product, the price and the people of a TV subscription. */
export function TVSubscriptionInfoBottomSheetScreen({
  params: { subscriptionId },
  navigation,
}: ScreenProps<'TVSubscriptionInfoBottomSheetScreen'>) {
  const subscription = useFixedsubscriptionv2getFixedSubscription(subscriptionId);
  const customer = useGetLoggedInCustomer();
  const { userRoles } = useBasicSubscriptionData(subscriptionId);
  const isLoading = subscription.isPending || customer.isPending;

  const details = subscription.data ? makeProductStack(subscription.data) : getGenericErrorCard();
  const roles = customer.data
    ? makeRolesStack(subscription.data ? userRoles : undefined)
    : getGenericErrorCard();
  const loading = makeSpinner('loading');
  const content: ScreenSection[] = [
    { title: getString('generic_details'), data: [isLoading ? loading : details] },
    { data: isLoading ? [] : [roles] },
  ];
  return (
    <BaseBottomSheetScreen
      topPadding="M"
      bottomPadding="L"
      onDismiss={() => navigation.pop()}
      content={content}
    />
  );
}
