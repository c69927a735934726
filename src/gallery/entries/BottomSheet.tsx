import { NavigationContainer, NavigationIndependentTree, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { View } from '@/design-system/elements/View';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem } from '@/framework/content/types';
import { BaseBottomSheetScreen } from '@/framework/sheets/BaseBottomSheetScreen';
import type { Example } from '../types';

const Stack = createNativeStackNavigator<ParamListBase>();
const press = () => {};

const apps = ['Mail', 'Outlook', 'Gmail'];
const rows: ContentItem[] = [
  { type: 'titleTextLarge', key: 'title', props: { title: 'Velg appen du vil åpne e-posten i' } },
  makeScreenStack(
    apps.map((name) => ({
      blocks: [{ type: 'listDescription', key: name, props: { description: name } }],
      onPress: press,
    })),
    'apps',
    { canvas: true },
  ),
];

const Sheet = () => (
  <BaseBottomSheetScreen
    topPadding="M"
    bottomPadding="L"
    onDismiss={press}
    content={[{ type: 'blank', data: rows }]}
  />
);

export const examples: Example[] = [
  {
    name: 'Choice of an app',
    draw: () => (
      <View style={{ height: 600 }}>
        <NavigationIndependentTree>
          <NavigationContainer>
            <Stack.Navigator screenOptions={{ headerShown: false, presentation: 'transparentModal' }}>
              <Stack.Screen name="Sheet" component={Sheet} />
            </Stack.Navigator>
          </NavigationContainer>
        </NavigationIndependentTree>
      </View>
    ),
  },
];
