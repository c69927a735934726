import { useState } from 'react';
import { formatMsisdn } from '@/core/format/phoneNumbers';
import { remoteList } from '@/core/remote-config/remoteConfig';
import { getString } from '@/core/texts/getString';
import { makeButton, makeSpinner, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import type { ScreenProps } from '@/framework/navigation/types';
import { useMoveOn } from '@/framework/navigation/useMoveOn';
import { makeChoiceCard } from '@/screens/shared/cards/makeChoiceCard';
import { checkNone } from '@/screens/shared/reading/checkNone';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { failureWithoutData, refetchOnce } from '@/screens/shared/reading/queryState';
import { useNumberedSubscriptions } from '@/screens/subscriptions/model/useNumberedSubscriptions';
import {
  type BirthdayOffer,
  useGetSubscriptionsWithProductsOffer,
} from './useGetSubscriptionsWithProductsOffer';

const isSame = (a: BirthdayOffer | undefined, b: BirthdayOffer) =>
  a?.msisdn === b.msisdn && a.productId === b.productId;

/** Lets the customer choose which subscription gets the birthday gift. */
export function BirthdayGiftScreen({ navigation }: Pick<ScreenProps<'BirthdayGiftScreen'>, 'navigation'>) {
  const [productIds] = useState(() => remoteList('birthdayGiftProductIds'));
  const subscriptions = useNumberedSubscriptions();
  const gifts = useGetSubscriptionsWithProductsOffer(productIds, subscriptions.data);
  const [chosen, setChosen] = useState<BirthdayOffer>();

  const { data: offers } = gifts;
  const reads = [subscriptions, ...gifts.reads];
  // An only gift opens by itself, once it is certain that there is no other.
  const { state } = checkNone(reads);
  const isLoading = state === 'reading' && (offers.length < 2 || reads.some(({ isPending }) => isPending));
  const error = reads.map(failureWithoutData).find(Boolean);
  const refetch = () => Promise.all(reads.map(refetchOnce));

  const [only] = offers;
  // If only one gift is left after the customer has chosen another, it mustn't open by itself when they come back.
  const isOnlyOne = !chosen && offers.length === 1 && state === 'current';
  useMoveOn(isOnlyOne, () => {
    if (only) navigation.replace('ServiceDetailScreen', toService(only));
  });

  const makeChoices = (): ContentItem[] => {
    if (isLoading || isOnlyOne) return [makeSpinner('loadingIndicator')];
    if (offers.length) {
      // One number may have the choice between several gifts.
      const hasSeveral = ({ msisdn }: BirthdayOffer) =>
        offers.filter((other) => other.msisdn === msisdn).length > 1;
      const choices = offers.map((offer) => ({
        key: `${offer.name}${offer.msisdn}${offer.productId}_radio_button`,
        description: offer.name ?? '',
        info: hasSeveral(offer)
          ? [formatMsisdn(offer.msisdn), offer.productName]
          : formatMsisdn(offer.msisdn),
        selected: isSame(chosen, offer),
        onPress: () => setChosen(offer),
      }));
      const card = makeChoiceCard('subscriptionPickerList', 'radioButtonItem', choices);
      return error ? [card, makeReadErrorCard(error, refetch)] : [card];
    }
    return makeMissingContent(reads, {
      none: (say) =>
        makeFeedbackCard(
          say('birthday_screen_no_subscriptions_card_title'),
          getString('birthday_screen_no_subscriptions_card_description'),
          'warning',
          { key: 'NoSubscriptionsMatchingError' },
        ),
    });
  };
  const picked = offers.find((offer) => isSame(chosen, offer));
  return (
    <Screen
      layout="default"
      refreshHandlers={[refetch]}
      content={makeScreenContent([
        {
          title: getString('choose_subscription_title'),
          data: [makeText('chooseText', getString('birthday_screen_description')), ...makeChoices()],
        },
      ])}
      stickyFooter={makeButton('birthdayScreen_CTA', {
        label: getString('generic_continue'),
        disabled: !picked,
        onPress: () => picked && navigation.navigate('ServiceDetailScreen', toService(picked)),
      })}
    />
  );
}

const toService = ({ name: _, ...service }: BirthdayOffer) => service;
