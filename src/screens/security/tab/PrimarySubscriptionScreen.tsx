import { useGetAllProducts, useGetMobileSubscription, useGetMobileSubscriptionUser } from '@/api-client';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { useFeature } from '@/core/remote-config/useFeature';
import { getString } from '@/core/texts/getString';
import { makeCard, makeSpinner, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import { Screen } from '@/framework/content/Screen';
import type { OptionalItem, ScreenSection, StackSlot } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { transformProductsToServices } from '@/screens/add-on-services/model/transformProductsToServices';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { failureWithoutData } from '@/screens/shared/reading/queryState';
import { getPossibleSecurityLevel } from '@/screens/subscriptions/model/getPossibleSecurityLevel';
import { usePossiblePrimarySubscriptions } from '@/screens/subscriptions/model/usePossiblePrimarySubscriptions';
import { getIncludedAndExtraServices, type ServiceLine } from './getIncludedAndExtraServices';
import { securityServicesParser } from './securityServicesParser';

const firstLetter = (name: string | undefined) => name?.trim().charAt(0) ?? '';

function makeService({ name, price }: ServiceLine): StackSlot {
  const props = { description: name, icon: 'SuccessIcon', size: 'M' } as const;
  return {
    blocks: [
      price === undefined
        ? { type: 'listDescription', key: name, props }
        : { type: 'listDescriptionInfo', key: name, props: { ...props, info: price } },
    ],
  };
}

function makeServices(lines: ServiceLine[], wanted: ServiceLine['status']): ScreenSection {
  const slots = lines.filter(({ status }) => status === wanted).map(makeService);
  return {
    title: getString(`generic_${wanted}_services`),
    data: [slots.length > 0 && makeScreenStack(slots, `${wanted}_services_section`, { canvas: true })],
  };
}

/** Who uses the customer's primary number, and how it is protected. */
export function PrimarySubscriptionScreen({
  params: { msisdn },
  navigation,
}: ScreenProps<'PrimarySubscriptionScreen'>) {
  const endUserId = getPrefixForMsisdn(msisdn);
  const subscription = useGetMobileSubscription(endUserId);
  const user = useGetMobileSubscriptionUser(endUserId);
  const possible = usePossiblePrimarySubscriptions();
  const products = useGetAllProducts(endUserId);
  const hasSkeletons = useFeature('featureFlagEnableSkeletonLoading');

  const { inventory } = transformProductsToServices(products.data ?? {}, msisdn);
  const entries = securityServicesParser(remoteText('securityProducts'));
  const lines = getIncludedAndExtraServices(entries, inventory);

  const makeSubscriptionCard = (): OptionalItem => {
    const failure = failureWithoutData(subscription);
    if (failure) return makeReadErrorCard(failure, subscription.refetch, { key: 'subscription_error' });
    if (subscription.isPending && !hasSkeletons) return undefined;
    const { name, classifications } = subscription.data ?? {};
    const level = getPossibleSecurityLevel(classifications);
    return makeCard({ key: 'subscription_card', isLoading: subscription.isPending }, [
      {
        type: 'titleLargeTagline',
        key: 'titleTagline_row',
        props: {
          title: name ?? getString(subscription.data ? 'generic_subscription' : 'generic_loading'),
          tagline: getString('generic_primary_subscription'),
          isInteractive: false,
        },
      },
      level && makeText('description_row', level),
    ]);
  };
  const changeButton: OptionalItem = (possible.data?.length ?? 0) > 1 && {
    type: 'canvasButtonDynamic',
    key: 'change_subscription_btn',
    props: {
      type: 'secondary',
      alignment: 'left',
      label: getString('change_primary_subscription_action_title'),
      onPress: () => {
        navigation.pop();
        navigation.navigate('AppSettingsScreen');
      },
    },
  };

  const servicesFailure = failureWithoutData(products);
  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        {
          isLoading: false,
          data: [
            makeScreenStack(
              [
                {
                  blocks: [
                    {
                      type: 'avatarGraphic',
                      key: 'avatar',
                      props: {
                        initials: firstLetter(user.data?.firstName) + firstLetter(user.data?.lastName),
                        size: 'S',
                        variant: 'secondary',
                      },
                    },
                  ],
                },
              ],
              'avatar',
              { canvas: true, isLoading: user.isPending && hasSkeletons },
            ),
            makeSubscriptionCard(),
            changeButton,
          ],
        },
        {
          data: [
            servicesFailure &&
              makeReadErrorCard(servicesFailure, products.refetch, { key: 'services_error' }),
            products.isPending && hasSkeletons && makeSpinner('loading_services'),
          ],
        },
        makeServices(lines, 'included'),
        makeServices(lines, 'extra'),
      ])}
    />
  );
}
