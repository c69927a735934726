import type { SimCardFormName } from '@/api-client/value-sets';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { getString } from '@/core/texts/getString';
import { makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { OptionalItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { makeProductIconCard } from '@/framework/layouts/cards/makeProductIconCard';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';

interface SimFormChoiceProps {
  first: SimCardFormName;
  /** Only warns that this phone can't hold an eSIM, since the card may be for another phone. */
  isEsimUnsupported?: boolean;
  onChoose: (form: SimCardFormName) => void;
}

/** Lets the customer choose between a physical SIM card ("DEFAULT") and an eSIM. */
export function SimFormChoice({ first, isEsimUnsupported, onChoose }: SimFormChoiceProps) {
  const openLink = useTrustedLinkOpener();
  const cards = {
    DEFAULT: makeProductIconCard(getString('sim_select_type_physical'), {
      productIcon: 'All5GSIMIcon',
      tagline: getString('sim_select_type_physical_description'),
      key: 'physical_sim_stack',
      onPress: () => onChoose('DEFAULT'),
    }),
    ESIM: makeProductIconCard(getString('sim_select_type_digital'), {
      productIcon: 'ESIMIcon',
      tagline: getString('sim_select_type_digital_description'),
      key: 'esim_stack',
      onPress: () => onChoose('ESIM'),
    }),
  };
  const warning: OptionalItem =
    isEsimUnsupported &&
    makeFeedbackCard(
      getString('sim_type_screen_not_supported_title'),
      getString('sim_type_screen_not_supported_description'),
      'warning',
      { key: 'feedback_not_supported' },
    );
  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        {
          title: getString('generic_sims'),
          data: [
            makeText('select_sim_type', getString('sim_select_type_instructions')),
            cards[first],
            cards[first === 'ESIM' ? 'DEFAULT' : 'ESIM'],
            warning,
          ],
        },
        {
          title: getString('sim_select_type_digital_about_title'),
          data: [
            makeText('esim_info', getString('sim_select_type_digital_about')),
            {
              type: 'linkListItem',
              key: 'esim_read_more',
              props: {
                text: getString('sim_select_type_digital_read_more'),
                icon: 'ExternalLinkIcon',
                size: 'S',
                onPress: () => openLink(remoteText('URLaboutEsim')),
              },
            },
          ],
        },
      ])}
    />
  );
}
