import { useState } from 'react';
import { remoteNumber, remoteText } from '@/core/remote-config/remoteConfig';
import { getString, type TextKey } from '@/core/texts/getString';
import type { UIIconName } from '@/design-system/icons';
import { makeCard, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeExpandableSlot } from '@/screens/shared/cards/makeExpandableSlot';
import { makeInsurerCard, readInsurer } from '../fraud/makeInsurerCard';
import { getCreditLimitText } from './makeLoanCards';

const makeAdvice = (icon: UIIconName, title: TextKey, info: TextKey): ContentItem => ({
  type: 'listDescriptionInfo',
  key: title,
  props: { icon, description: getString(title), info: getString(info) },
});

/** One credit, and what to do about one that the customer doesn't know. */
export function DossmarCreditDetailsScreen({
  params: { loan },
  navigation,
}: ScreenProps<'DossmarCreditDetailsScreen'>) {
  const [isExpanded, setIsExpanded] = useState(false);
  const openLink = useTrustedLinkOpener();

  const makeLoan = (): ContentItem[] => {
    if (!loan) return [];
    const card = makeCard('loan', [
      {
        type: 'titleTagline',
        key: 'loan_title',
        props: { title: loan.creditorName, tagline: getCreditLimitText(loan), isInteractive: false },
      },
    ]);
    if (loan.creditType !== 'FAKTURERINGSKORT') return [card];
    const explanation = makeScreenStack(
      [
        makeExpandableSlot({
          key: 'billing_card_title',
          title: getString('dossmar_details_faktureringskort_card_title'),
          isExpanded,
          onToggle: () => setIsExpanded((current) => !current),
          details: [
            makeText(
              'billing_card_description',
              getString('dossmar_details_faktureringskort_card_description'),
            ),
          ],
        }),
      ],
      'billing_card',
    );
    return [card, explanation];
  };

  const help = makeInsurerCard(readInsurer() ?? {}, {
    title: getString('dossmar_details_help_card_title'),
    tagline: getString('dossmar_details_help_card_tagline'),
    button: {
      secondaryTitle: getString('dossmar_details_help_card_button'),
      secondaryInteractiveIcon: 'RightIcon',
      secondaryOnPress: () =>
        navigation.navigate('ZorurirLocalInfoScreen', {
          productOfferId: remoteNumber('nuvelProductOfferId'),
        }),
    },
  });
  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        { key: 'loan', data: makeLoan() },
        {
          title: getString('dossmar_details_section_title'),
          data: [
            makeAdvice(
              'All1OutlineIcon',
              'dossmar_details_section_item1_title',
              'dossmar_details_section_item1_info',
            ),
            makeAdvice(
              'All2OutlineIcon',
              'dossmar_details_section_item2_title',
              'dossmar_details_section_item2_info',
            ),
            makeAdvice(
              'All3OutlineIcon',
              'dossmar_details_section_item3_title',
              'dossmar_details_section_item3_info',
            ),
            {
              type: 'callToAction',
              key: 'companies',
              props: {
                label: getString('dossmar_details_section_button_label'),
                icon: 'ExternalLinkIcon',
                onPress: () => openLink(remoteText('URLCreditAssessingCompanies')),
              },
            },
            makeAdvice(
              'All4OutlineIcon',
              'dossmar_details_section_item5_title',
              'dossmar_details_section_item5_info',
            ),
          ],
        },
        { key: 'help', data: [help] },
      ])}
    />
  );
}
