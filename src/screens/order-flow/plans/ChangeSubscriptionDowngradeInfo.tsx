import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import { makeScreenStack } from '@/framework/layouts/makeScreenStack';
import type { ScreenProps } from '@/framework/navigation/types';
import { useShoppingCartState } from '@/screens/shop/model/useShoppingCartState';
import { findDowngradeMessage, readEntries, useDowngradeInfo } from './downgradeInfo';

/** Tells what is lost with another plan before that goes into the cart. */
export function ChangeSubscriptionDowngradeInfo({
  params,
  navigation,
}: ScreenProps<'ChangeSubscriptionDowngradeInfo'>) {
  const { currentSubscriptionProductId, newSubscriptionProductId, newSubscriptionName } = params;
  const { changePendingInfo } = params;
  const { dispatcher } = useShoppingCartState();
  const message = findDowngradeMessage(
    useDowngradeInfo(),
    currentSubscriptionProductId,
    newSubscriptionProductId,
  );

  const changeAnyway = () => {
    if (!navigation.isFocused()) return;
    dispatcher({
      type: 'UPDATE_PENDING_ITEM',
      item: {
        newSubscriptionProductId,
        newSubscriptionName,
        ...(changePendingInfo && { ...changePendingInfo, type: 'change' }),
      },
    });
    // The subscription was chosen in the order's own stack, which lies beneath.
    if (changePendingInfo) navigation.pop();
    navigation.popTo('CheckoutScreen');
  };

  const title = getString('ChangeSubscriptionDowngradeInfo:title__format', {
    currentSubName: params.currentSubscriptionName,
    targetSubName: newSubscriptionName,
  });
  const entries = readEntries(message ?? '').map(
    (entry): ContentItem => ({
      type: 'listDescription',
      key: entry,
      props: { description: entry, icon: 'RemoveIcon' },
    }),
  );
  const button = (key: string, type: 'primary' | 'tertiary', label: string, onPress: () => void) =>
    ({ type: 'button', key, props: { type, label, onPress } }) as const;
  return (
    <Screen
      layout="largeMargin"
      content={makeScreenContent([
        {
          type: 'blank',
          data: [{ type: 'circleIconFeedback', key: 'headerIcon', props: { status: 'warning', size: 'S' } }],
        },
        {
          type: 'blank',
          data: [
            {
              type: 'text',
              key: 'headerTitle',
              props: { weight: 'Bold', type: 'Title', size: 'XS', alignment: 'center', children: title },
            },
            ...entries,
          ],
        },
      ])}
      stickyFooter={{
        ...makeScreenStack(
          [
            {
              blocks: [
                button(
                  'primaryButton',
                  'primary',
                  getString('ChangeSubscriptionDowngradeInfo:primary_button_label'),
                  changeAnyway,
                ),
                button(
                  'tertiaryButton',
                  'tertiary',
                  getString('ChangeSubscriptionDowngradeInfo:tertiary_button_label'),
                  () => navigation.isFocused() && navigation.goBack(),
                ),
              ],
            },
          ],
          'footerButtons',
          { canvas: true },
        ),
        opaqueBackground: true,
      }}
    />
  );
}
