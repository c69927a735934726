import { useGetHandsets } from '@/api-client';
import type { HandsetEntry } from '@/api-client/services/handsets/types';
import { isSameNumber } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import { useMoveOn } from '@/framework/navigation/useMoveOn';
import { makeMenuCard } from '@/screens/shared/cards/makeMenuCard';

/** What can be done with a blocked SIM card. */
export function BlockedSimCardOptionsScreen({ params, navigation }: ScreenProps<'BlockedSimCardOptions'>) {
  const { msisdn, simMsisdn } = params;
  const { data: handsets } = useGetHandsets();
  const cards = handsets?.filter(({ simCard }) => isSameNumber(simCard?.msisdn, simMsisdn || msisdn)) ?? [];
  const isOpen = ({ simCard }: HandsetEntry) =>
    simCard?.barringStatus?.status === 'OPEN' || simCard?.barringStatus?.status === 'REMOVING';
  // Closes once the card is unblocked, as the browser's back button leads here again. A replacement card has the same
  // number and may be unblocked earlier, hence `every`.
  useMoveOn(cards.length > 0 && cards.every(isOpen), () => navigation.goBack());
  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        {
          data: [
            {
              type: 'titleText',
              key: 'title',
              props: { title: getString('sim_blocked_resolve_description') },
            },
          ],
        },
        {
          title: getString('sim_blocked_resolve_options'),
          data: [
            makeMenuCard({
              key: 'card_unblock_sim',
              rowKey: 'unblock_sim_tack',
              icon: 'LockOutlineOpenIcon',
              title: 'sim_unblock_title',
              tagline: 'sim_blocked_resolve_unblock',
              onPress: () => navigation.navigate('UnblockSimCardScreen', { msisdn, simMsisdn, codeInit: '' }),
            }),
            makeMenuCard({
              key: 'card_order_new_sim',
              rowKey: 'order_new_sim_tack',
              icon: 'RecycleIcon',
              title: 'sim_replace_title',
              tagline: 'sim_blocked_resolve_replace',
              onPress: () => navigation.navigate('ChooseSimCardTypeReplace', { msisdn, simMsisdn }),
            }),
          ],
        },
      ])}
    />
  );
}
