import { useState } from 'react';
import { trackSubscriptionUserChange } from '@/access/analytics/events';
import {
  getGetUserIdsQueryKey,
  updateMobileSubscriptionUser,
  useGetCustomerByUserId,
  useGetMobileSubscription,
  useGetUserIds,
} from '@/api-client';
import type { CustomerRecord } from '@/api-client/services/customers/types';
import { updateOptimistically } from '@/core/cache/updateOptimistically';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { useAnalyticsService } from '@/core/locator/ServiceLocatorContext';
import { getTerms } from '@/core/terms';
import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import { useMoveOn } from '@/framework/navigation/useMoveOn';
import { useChange } from '@/screens/shared/changing/useChange';
import { makeOrderFooter } from '@/screens/shared/ordering/makeOrderFooter';
import { useTerms } from '@/screens/shared/ordering/useTerms';
import { failureOf } from '@/screens/shared/reading/failureOf';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { useUserPickerScreenDelegate } from '@/screens/shop/model/pickerDelegates';
import { useShoppingCartState } from '@/screens/shop/model/useShoppingCartState';
import { invalidatedBySubscriptionChange } from '../model/invalidatedBySubscriptionChange';
import { makeChangeUserSections } from './makeChangeUserContent';

/** Hands a subscription over to another user. */
export function ChangeUserScreen({
  params: { msisdn, selectedUserId },
  navigation,
}: ScreenProps<'ChangeUserScreen'>) {
  const endUserId = getPrefixForMsisdn(msisdn);
  const subscription = useGetMobileSubscription(endUserId);
  const users = useGetUserIds(endUserId);
  const newUser = useGetCustomerByUserId(selectedUserId);
  const analyticsService = useAnalyticsService();
  // The subscription may have terms of its own, so without it nobody knows which apply.
  const terms =
    subscription.data && getTerms({ productTexts: subscription.data.texts, termsType: 'mobileServices' });
  const acceptance = useTerms(terms && [selectedUserId, terms]);
  const { isBusy, run } = useChange(`user of ${msisdn}`, invalidatedBySubscriptionChange);
  const { dispatcher } = useShoppingCartState();

  const currentUser = users.data?.userCustomer;
  const { showPicker } = useUserPickerScreenDelegate(
    (params) => navigation.navigate('UserSelectionScreen', { ...params, msisdn }),
    currentUser?.userId,
    (userId) => navigation.popTo('ChangeUserScreen', { msisdn, selectedUserId: userId }),
  );
  const [hasShownPicker, setHasShownPicker] = useState(false);
  useMoveOn(!selectedUserId && !hasShownPicker, () => {
    setHasShownPicker(true);
    showPicker();
  });

  const confirm = (userId: string, { customerIds, ...user }: CustomerRecord) =>
    run({
      send: async () => {
        const { receiptId } = await updateMobileSubscriptionUser(endUserId, { userId });
        if (!receiptId) throw new Error('The change of user has no receipt');
      },
      followUp: (queryClient) => {
        // If the cart holds a new plan for this number, it gets the new user too.
        dispatcher({ type: 'UPDATE', msisdn, item: { userId } });
        updateOptimistically(queryClient, getGetUserIdsQueryKey(endUserId), (known) =>
          known.userCustomer?.userId === userId
            ? known
            : { ...known, user: userId, userCustomer: { ...user, userId, belmoId: customerIds.belmoId } },
        );
      },
      describeSuccess: () => {
        trackSubscriptionUserChange(
          analyticsService,
          'subscription_change_user',
          subscription.data?.isCorporate ?? false,
        );
        return { description: getString('generic_order_completed'), nextScreen: 'pop' };
      },
      describeFailure: (error) => ({
        description: failureOf(error).description ?? getString('generic_error_try_again'),
      }),
    });

  return (
    <Screen
      layout="default"
      refreshHandlers={[...(selectedUserId ? [newUser.refetch] : []), users.refetch, subscription.refetch]}
      content={makeScreenContent(
        makeChangeUserSections({
          newUser: selectedUserId ? newUser : undefined,
          currentUser: users.data && !currentUser ? undefined : { ...users, data: currentUser },
          onChoose: isBusy ? undefined : showPicker,
        }),
      )}
      listFooter={
        subscription.error && !subscription.data
          ? makeReadErrorCard(subscription.error, subscription.refetch)
          : makeOrderFooter({
              terms: terms ?? '',
              areTermsLoading: subscription.isPending,
              ...acceptance,
              isBusy,
              isDisabled: !newUser.data,
              onConfirm: () => selectedUserId && newUser.data && confirm(selectedUserId, newUser.data),
            })
      }
    />
  );
}
