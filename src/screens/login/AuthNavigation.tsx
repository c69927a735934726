import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { getString } from '@/core/texts/getString';
import { HeaderButton } from '@/design-system/components/HeaderButton';
import { UIIcon } from '@/design-system/icons';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { browserOptions } from '@/framework/navigation/browserOptions';
import { RouteScreen } from '@/framework/navigation/RouteScreen';

const Stack = createNativeStackNavigator<ParamListBase>();

/** The app while nobody is logged in, or while a login has to be renewed. */
export function AuthNavigation({ isScopeUpdate }: { isScopeUpdate: boolean }) {
  const { colors } = useKvadra().theme;
  return (
    <Stack.Navigator
      initialRouteName="Intro"
      screenOptions={{
        ...browserOptions({}),
        title: '',
        headerStyle: { backgroundColor: colors['bg-neutral-primary'] },
        headerShadowVisible: false,
      }}
    >
      <Stack.Screen
        name="Intro"
        navigationKey="introRoot"
        component={RouteScreen}
        // Leaves `isScopeUpdate` out of the address when it is false.
        initialParams={isScopeUpdate ? { isScopeUpdate } : undefined}
        options={{
          title: getString('intro_log_in'),
          headerTitle: () => <UIIcon name="VeltrumIcon" size="L" fill={colors['fg-veltrum-primary']} />,
          headerTitleAlign: 'center',
          headerTransparent: false,
          animation: 'none',
          animationTypeForReplace: 'pop',
        }}
      />
      <Stack.Screen
        name="BackendSelector"
        navigationKey="backendRoot"
        component={RouteScreen}
        options={({ navigation }) => ({
          ...browserOptions({ presentation: 'modal' }),
          presentation: 'modal',
          title: 'Select Environment',
          headerTitleAlign: 'center',
          headerRight: () => (
            <HeaderButton
              type="tertiary"
              label={getString('generic_close')}
              onPress={() => navigation.canGoBack() && navigation.goBack()}
            />
          ),
        })}
      />
      <Stack.Screen
        name="TestConfigInstallScreen"
        component={RouteScreen}
        options={{ ...browserOptions({ presentation: 'modal' }), presentation: 'modal', headerShown: false }}
      />
    </Stack.Navigator>
  );
}
