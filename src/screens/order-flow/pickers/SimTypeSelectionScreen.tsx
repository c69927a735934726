import { useState } from 'react';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { getString } from '@/core/texts/getString';
import { makeButton, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { OptionalItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeChoiceCard } from '@/screens/shared/cards/makeChoiceCard';
import { useOnSimTypePicked } from '@/screens/shop/model/pickerDelegates';
import type { SimType } from '@/screens/shop/model/shoppingCart';
import { useSupportsEsim } from '@/screens/subscriptions/model/sim-cards/useSupportsEsim';

/** Lets the customer choose between a physical SIM card and an eSIM. */
export function SimTypeSelectionScreen({ navigation }: ScreenProps<'SimTypeSelectionScreen'>) {
  const [simType, setSimType] = useState<SimType>('MULTI_SIM');
  const supportsEsim = useSupportsEsim();
  const onSimTypePicked = useOnSimTypePicked();
  const openLink = useLinkOpener();

  const makeChoice = (type: SimType, key: string, description: string, info: string) => ({
    key,
    description,
    info,
    selected: simType === type,
    onPress: () => setSimType(type),
  });
  const warning: OptionalItem =
    simType === 'E_SIM' &&
    supportsEsim === false &&
    makeFeedbackCard(
      getString('sim_type_screen_not_supported_title'),
      getString('sim_type_screen_not_supported_description'),
      'warning',
      {
        key: 'feedback_not_supported',
        primaryAction: {
          label: getString('generic_read_more_about_name', {
            name: getString('sim_select_type_digital'),
          }),
          action: () => openLink(remoteText('URLaboutEsim')),
        },
      },
    );
  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        {
          data: [
            makeText('body_text', getString('sim_type_screen_header')),
            makeChoiceCard('selectionCard', 'radioButtonItem', [
              makeChoice(
                'MULTI_SIM',
                'multi_sim',
                getString('sim_select_type_physical_description'),
                getString('sim_select_type_physical_info'),
              ),
              makeChoice(
                'E_SIM',
                'e_sim',
                getString('sim_select_type_digital'),
                getString('sim_select_type_digital_info'),
              ),
            ]),
            warning,
          ],
        },
      ])}
      stickyFooter={
        onSimTypePicked &&
        makeButton('continue_button', {
          label: getString('generic_continue'),
          onPress: () => navigation.isFocused() && onSimTypePicked(simType),
        })
      }
    />
  );
}
