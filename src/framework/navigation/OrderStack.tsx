import type { ParamListBase } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { useState } from 'react';
import { usePreferencesService } from '@/core/locator/ServiceLocatorContext';
import { getString } from '@/core/texts/getString';
import { HeaderButton } from '@/design-system/components/HeaderButton';
import { browserOptions } from './browserOptions';
import { exitStack } from './exitStack';
import { RouteScreen } from './RouteScreen';
import { routeTitle } from './routeOptions';
import { recordOf } from './routes';
import type { AppNavigationProp, OrderStackRouteName } from './types';
import { useGetDefaultScreenOptions } from './useGetDefaultScreenOptions';
import { useMoveOn } from './useMoveOn';

const Stack = createNativeStackNavigator<ParamListBase>();

/** In the order of the flow. Their namesakes in the tabs' stacks slide up; here they are pushed. */
const names: readonly OrderStackRouteName[] = [
  'TransferPhoneNumberScreen',
  'UserSelectionScreen',
  'SimTypeSelectionScreen',
  'FFSelectSubscriptionScreen',
  'SearchUserScreen',
];

const cancelButton = (onPress: () => void): Pick<NativeStackNavigationOptions, 'headerRight'> => ({
  headerRight: () => <HeaderButton type="tertiary" label={getString('generic_cancel')} onPress={onPress} />,
});

type OuterNavigation = Pick<AppNavigationProp, 'getState' | 'goBack'>;

/**
 * Whether the stack has nothing to do and must close again. The browser's back and forward buttons also lead here after the
 * ordered item has gone into the cart. After a reload, the screen that started the order is no longer beneath.
 */
function useIsFinished(outer: OuterNavigation) {
  const preferences = usePreferencesService();
  const [isFinished] = useState(
    () =>
      outer.getState().index < 2 ||
      !preferences.get('shoppingCartContent').some(({ status }) => status === 'incomplete'),
  );
  return isFinished;
}

/** The stack in which a subscription is ordered: it closes as a whole. */
export function OrderStack({ navigation: outer }: { navigation: OuterNavigation }) {
  const defaults = useGetDefaultScreenOptions();
  const isFinished = useIsFinished(outer);
  useMoveOn(isFinished, () => outer.goBack());
  if (isFinished) return null;
  return (
    <Stack.Navigator
      initialRouteName="TransferPhoneNumberScreen"
      screenOptions={({ navigation }) => ({
        ...defaults,
        title: '',
        headerBackTitle: getString('generic_back'),
        ...(navigation.canGoBack() && cancelButton(() => exitStack(navigation))),
      })}
    >
      {names.map((name) => {
        const record = recordOf(name) ?? {};
        const isModal = name === 'SearchUserScreen';
        return (
          <Stack.Screen
            key={name}
            name={name}
            component={RouteScreen}
            options={({ navigation }) => ({
              ...browserOptions(isModal ? record : {}),
              title: routeTitle(record),
              ...(isModal && { presentation: 'modal', ...cancelButton(() => navigation.pop()) }),
            })}
          />
        );
      })}
    </Stack.Navigator>
  );
}
