import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { KvadraProvider } from '@/design-system/theme/KvadraProvider';
import { links } from '@/platform/links';
import { AppRouteActionSheetBottomSheetScreen } from './AppRouteActionSheetBottomSheetScreen';

const Stack = createNativeStackNavigator<ParamListBase>();
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 800 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

test('a row opens its app, then leaves the sheet once', async () => {
  const calls: string[] = [];
  jest.spyOn(links, 'canOpen').mockImplementation(async (url) => {
    calls.push(url);
    return false;
  });
  const apps = [
    { name: 'Mail', scheme: 'message://' },
    { name: 'Outlook', scheme: 'ms-outlook://' },
  ];
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <KvadraProvider>
        <NavigationContainer
          initialState={{ index: 2, routes: [{ name: 'First' }, { name: 'Opener' }, { name: 'Sheet' }] }}
          onStateChange={(state) => calls.push(state?.routes.at(-1)?.name ?? '')}
        >
          <Stack.Navigator>
            <Stack.Screen name="First" component={Nothing} />
            <Stack.Screen name="Opener" component={Nothing} />
            <Stack.Screen name="Sheet">
              {({ navigation }) => (
                <AppRouteActionSheetBottomSheetScreen
                  params={{ title: 'Velg app', apps }}
                  navigation={navigation as never}
                />
              )}
            </Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </KvadraProvider>
    </SafeAreaProvider>,
  );
  const row = screen.getByText('Outlook');
  fireEvent.click(row);
  fireEvent.click(row);
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
  expect(calls).toEqual(['ms-outlook://', 'Opener']);
});
const Nothing = () => null;
