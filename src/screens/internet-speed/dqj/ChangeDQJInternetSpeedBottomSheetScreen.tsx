import { getString, type TextKey } from '@/core/texts/getString';
import { makeGroup } from '@/framework/content/commonItems';
import type { ContentItem } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { BaseBottomSheetScreen } from '@/framework/sheets/BaseBottomSheetScreen';

const makeCanvasListStack = (key: string, title: TextKey, items: readonly TextKey[]): ContentItem =>
  makeGroup(key, [
    { type: 'subtitleText', key: `${key}_title`, props: { title: getString(title) } },
    ...items.map(
      (item): ContentItem => ({
        type: 'listDescription',
        key: item,
        props: { description: getString(item), icon: 'SuccessIcon' },
      }),
    ),
  ]);

/** What fibre includes, and what a rented router adds. */
export function ChangeDQJInternetSpeedBottomSheetScreen({
  navigation,
}: Pick<ScreenProps<'ChangeDQJInternetSpeedBottomSheetScreen'>, 'navigation'>) {
  return (
    <BaseBottomSheetScreen
      topPadding="M"
      onDismiss={() => navigation.pop()}
      content={[
        {
          data: [
            {
              type: 'titleText',
              key: 'title',
              props: { title: getString('ChangeDQJInternetSpeedBottomSheetScreen:title') },
            },
            makeCanvasListStack('canvas_list_1', 'ChangeDQJInternetSpeedBottomSheetScreen:list_1_title', [
              'ChangeDQJInternetSpeedBottomSheetScreen:list_1_item_1',
              'ChangeDQJInternetSpeedBottomSheetScreen:list_1_item_2',
            ]),
            makeCanvasListStack('canvas_list_2', 'ChangeDQJInternetSpeedBottomSheetScreen:list_2_title', [
              'ChangeDQJInternetSpeedBottomSheetScreen:list_2_item_1',
              'ChangeDQJInternetSpeedBottomSheetScreen:list_2_item_2',
              'ChangeDQJInternetSpeedBottomSheetScreen:list_2_item_3',
            ]),
          ],
        },
      ]}
    />
  );
}
