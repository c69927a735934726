import { useState } from 'react';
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
  const { ownUserId, candidates, isPending, error, refetch } = useUserCandidates(excludedUserId);
  const onUserPicked = useOnUserPicked();
  const [chosenId, setChosenId] = useState<string>();
  const selected = candidates.find(({ userId }) => userId === (chosenId ?? ownUserId));

  return (
    <Screen
      layout="default"
      refreshHandlers={[refetch]}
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
