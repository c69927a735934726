import { useState } from 'react';
import { useGetLoggedInCustomer } from '@/api-client';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import { useOnUserPicked } from '@/screens/shop/model/pickerDelegates';
import { makeConfirmation, makeUserSelection } from './makeUserSelection';
import { useUserCandidates } from './useUserCandidates';

/** Lets the customer choose who is to use a subscription, for the screen that asked. */
export function UserSelectionScreen({
  params: { excludedUserId },
  navigation,
}: ScreenProps<'UserSelectionScreen'>) {
  const self = useGetLoggedInCustomer();
  const { candidates, isPending, error, refetch } = useUserCandidates(excludedUserId);
  const onUserPicked = useOnUserPicked();
  const [chosenId, setChosenId] = useState<string>();
  const ownUserId = self.data?.userId;
  const selected = candidates.find(({ userId }) => userId === (chosenId ?? ownUserId));

  return (
    <Screen
      layout="default"
      refreshHandlers={[self.refetch, refetch]}
      content={makeScreenContent(
        makeUserSelection({
          candidates,
          isPending,
          error,
          onRetry: refetch,
          ownUserId,
          selectedUserId: selected?.userId,
          onSelect: setChosenId,
          onAddUser: () => navigation.navigate('SearchUserScreen', { excludedUserId }),
        }),
      )}
      stickyFooter={makeConfirmation(
        selected,
        onUserPicked && ((userId) => navigation.isFocused() && onUserPicked(userId)),
      )}
    />
  );
}
