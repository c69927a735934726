import { formatDate } from '@/core/dates';
import { formatKronerAndOre, formatPrice } from '@/core/format/numbers';
import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { checkNone } from '@/screens/shared/reading/checkNone';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { usePageData } from './usePageData';

/** When a prepaid number was topped up, and with how much. */
export function PrepaidHistoryScreen({
  params: { msisdn },
}: Pick<ScreenProps<'PrepaidHistoryScreen'>, 'params'>) {
  const { history, answer } = usePageData(msisdn);

  const makeHistory = (): ContentItem[] => {
    if (!history.length && !checkNone(answer).say) return makeMissingContent(answer);
    return [
      makeScreenStack(
        history.map(({ rechargeAmount, bonusAmount, rechargeDate }, index) => ({
          blocks: [
            {
              type: 'listTextLeftRight',
              key: `${index}_textLeftRight`,
              props: {
                textLeft: formatDate(rechargeDate, { format: { day: '2-digit' } }),
                textRight: formatKronerAndOre(rechargeAmount),
              },
            },
            {
              type: 'listDetailsInfo',
              key: `${index}_details`,
              props: {
                info: `+${formatPrice(bonusAmount, false, getString('generic_bonus'))}`,
                details: '',
                divider: true,
              },
            },
          ],
        })),
        'stack',
        { canvas: true },
      ),
    ];
  };
  return (
    <Screen
      layout="default"
      refreshHandlers={[answer.refetch]}
      content={makeScreenContent([
        {
          key: 'section',
          data: [
            ...makeHistory(),
            {
              type: 'disclaimerText',
              key: 'disclaimer',
              props: { text: getString('prepaid_top_up_history_footer') },
            },
          ],
        },
      ])}
    />
  );
}
