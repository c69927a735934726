import { useState } from 'react';
import { useGetMobileSubscriptions } from '@/api-client';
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
import { makeChoiceCard } from '@/screens/shared/makeChoiceCard';
import { makeReadErrorCard } from '@/screens/shared/makeReadErrorCard';
import { failureWithoutData, isRecent, mayBeInNextAnswer, refetchOnce } from '@/screens/shared/queryState';
import {
  type BirthdayOffer,
  useGetSubscriptionsWithProductsOffer,
} from './useGetSubscriptionsWithProductsOffer';

const isSame = (a: BirthdayOffer | undefined, b: BirthdayOffer) =>
  a?.msisdn === b.msisdn && a.productId === b.productId;

/** Lets the customer choose which subscription gets the birthday gift. */
export function BirthdayGiftScreen({ navigation }: Pick<ScreenProps<'BirthdayGiftScreen'>, 'navigation'>) {
  const [productIds] = useState(() => remoteList('birthdayGiftProductIds'));
  const subscriptions = useGetMobileSubscriptions();
  const gifts = useGetSubscriptionsWithProductsOffer(productIds, subscriptions.data);
  const [chosen, setChosen] = useState<BirthdayOffer>();

  const { data: offers } = gifts;
  const reads = [subscriptions, ...gifts.reads];
  const hasChoice = offers.length > 1;
  const error = reads.map(hasChoice ? failureWithoutData : (read) => read.error).find(Boolean);
  // What was read on an earlier visit may lack a new gift.
  const isLoading = reads.some((read) =>
    hasChoice ? read.isPending && !error : mayBeInNextAnswer(read) && !isRecent(read.dataUpdatedAt),
  );
  const refetch = () => Promise.all(reads.map(refetchOnce));

  const [only] = offers;
  // Going back from a chosen gift mustn't open the last one.
  const isOnlyOne = !chosen && !isLoading && !error && offers.length === 1;
  useMoveOn(isOnlyOne, () => {
    if (only) navigation.replace('ServiceDetailScreen', toService(only));
  });

  const makeChoices = (): ContentItem[] => {
    if (isLoading || isOnlyOne) return [makeSpinner('loadingIndicator')];
    const problem = error ? [makeReadErrorCard(error, refetch)] : [];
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
      return [makeChoiceCard('subscriptionPickerList', 'radioButtonItem', choices), ...problem];
    }
    if (error) return problem;
    return [
      makeFeedbackCard(
        getString('birthday_screen_no_subscriptions_card_title'),
        getString('birthday_screen_no_subscriptions_card_description'),
        'warning',
        { key: 'NoSubscriptionsMatchingError' },
      ),
    ];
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
