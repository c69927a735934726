import { getMsisdn } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { makeButton, makeGroup } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { useOnPhoneNumberPicked } from '@/screens/shop/model/pickerDelegates';
import { useOrderedItem } from '@/screens/shop/model/useOrderedItem';
import { listLosses, useDowngradeInfoFromVarpo } from './downgradeInfo';

/** Warns what the customer loses with the new plan, before the plan goes into the cart. */
export function ChangeSubscriptionDowngradeInfo({
  params,
  navigation,
}: ScreenProps<'ChangeSubscriptionDowngradeInfo'>) {
  const { currentSubscriptionProductId, newSubscriptionProductId, newSubscriptionName } = params;
  const { changePendingInfo, item } = params;
  const { begin, fill } = useOrderedItem();
  const onPhoneNumberPicked = useOnPhoneNumberPicked();
  const { notes } = useDowngradeInfoFromVarpo();

  const changeAnyway = () => {
    if (!navigation.isFocused()) return;
    if (changePendingInfo && onPhoneNumberPicked) {
      // Closes this screen first: the cart replaces the pickers, which have to be on top of the stack.
      navigation.goBack();
      onPhoneNumberPicked(changePendingInfo.msisdn, 'change', changePendingInfo.userId);
      return;
    }
    // After a reload of the page no picker's opener waits for the choice.
    const ordered = changePendingInfo
      ? { ...changePendingInfo, msisdn: getMsisdn(changePendingInfo.msisdn), type: 'change' as const }
      : item;
    if (ordered) {
      begin(ordered);
      fill({ newSubscriptionProductId, newSubscriptionName });
    }
    navigation.popTo('CheckoutScreen');
  };

  const title = getString('ChangeSubscriptionDowngradeInfo:title__format', {
    currentSubName: params.currentSubscriptionName,
    targetSubName: newSubscriptionName,
  });
  const entries = listLosses(notes, currentSubscriptionProductId, newSubscriptionProductId).map(
    (entry): ContentItem => ({
      type: 'listDescription',
      key: entry,
      props: { description: entry, icon: 'RemoveIcon' },
    }),
  );
  return (
    <Screen
      layout="largeMargin"
      content={makeScreenContent([
        {
          data: [{ type: 'circleIconFeedback', key: 'headerIcon', props: { status: 'warning', size: 'S' } }],
        },
        {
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
      stickyFooter={makeGroup('footerButtons', [
        makeButton('primaryButton', {
          label: getString('ChangeSubscriptionDowngradeInfo:primary_button_label'),
          onPress: changeAnyway,
        }),
        makeButton('tertiaryButton', {
          type: 'tertiary',
          label: getString('ChangeSubscriptionDowngradeInfo:tertiary_button_label'),
          onPress: () => navigation.isFocused() && navigation.goBack(),
        }),
      ])}
    />
  );
}
