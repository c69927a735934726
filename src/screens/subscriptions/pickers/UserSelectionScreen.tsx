import { useState } from 'react';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import { useOnUserPicked } from '@/screens/shop/model/pickerDelegates';
import { makeConfirmation, makeUserSelection } from './makeUserSelection';
import { useUserCandidates } from './useUserCandidates';

/** Lets the customer choose who is to use a subscription, for the screen that asked. */
export function UserSelectionScreen({
  params: { excludedUserId, msisdn },
  navigation,
}: ScreenProps<'UserSelectionScreen'>) {
  const { refetch, isExclusionPending, ...people } = useUserCandidates({ excludedUserId, msisdn });
  const { ownUserId, candidates } = people;
  // After a reload of the page, the screen that asked is no longer beneath.
  const openUserChange =
    msisdn === undefined
      ? undefined
      : (userId: string) => navigation.popTo('ChangeUserScreen', { msisdn, selectedUserId: userId });
  const onUserPicked = useOnUserPicked() ?? openUserChange;
  const [chosenId, setChosenId] = useState<string>();
  const selected = isExclusionPending
    ? undefined
    : candidates.find(({ userId }) => userId === (chosenId ?? ownUserId));

  return (
    <Screen
      layout="default"
      refreshHandlers={[refetch]}
      content={makeScreenContent(
        makeUserSelection({
          ...people,
          onRetry: refetch,
          selectedUserId: selected?.userId,
          onSelect: setChosenId,
          onAddUser: () => navigation.navigate('SearchUserScreen', { excludedUserId, msisdn }),
        }),
      )}
      stickyFooter={makeConfirmation(
        selected,
        onUserPicked && ((userId) => navigation.isFocused() && onUserPicked(userId)),
      )}
    />
  );
}
