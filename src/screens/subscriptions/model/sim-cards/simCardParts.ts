import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem, StackSlot } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import type { SimAction } from './getSimActions';

export const makePukRefusal = () =>
  makeFeedbackCard(
    getString('SimCardOverviewScreen:not_allowed_puk_title'),
    getString('SimCardOverviewScreen:not_allowed_puk_description'),
    'warning',
    { key: 'not_allowed_to_fetch_puk_codes' },
  );

/** What the customer can do with a card, one row each. */
export function makeSimActionRows(actions: SimAction[]): ContentItem[] {
  const slots = actions.map(
    ({ key, text, icon, onPress }): StackSlot => ({
      blocks: [
        { type: 'linkGroupItem', key, props: { text: getString(text), icon, disabled: !onPress, onPress } },
      ],
    }),
  );
  return slots.length ? [makeScreenStack(slots, 'links_row', { canvas: true })] : [];
}

/** As high as the details of most cards. */
export function makeLoadingSimContent() {
  const rows = ['SIMNumber', 'SIMType', 'productionDate', 'networkType'].map(
    (key): ContentItem => ({
      type: 'canvasListItem',
      key,
      props: { textLeft: getString('generic_loading'), textRight: getString('generic_loading') },
    }),
  );
  return makeScreenContent([
    {
      isLoading: true,
      data: [{ type: 'standaloneProductIcon', key: 'simIcon', props: { align: 'center', size: 'XL' } }],
    },
    { data: [makeScreenStack([{ blocks: rows }], 'details', { canvas: true, isLoading: true })] },
  ]);
}
