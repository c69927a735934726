import { backends, getBackendFault } from '@/access/backends';
import { useServiceLocator } from '@/core/locator/ServiceLocatorContext';
import { usePreference } from '@/core/preferences/usePreference';
import { InfoText } from '@/design-system/components/InfoText';
import { TitleText } from '@/design-system/components/TitleText';
import { Pressable } from '@/design-system/elements/Pressable';
import { ScrollView } from '@/design-system/elements/ScrollView';
import { View } from '@/design-system/elements/View';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import type { AppNavigationProp } from '@/framework/navigation/types';

const unknownClient = 'Not overridden, possibly old config';

/** Where developers choose the operator's environment. Choosing logs out: a login belongs to its environment. */
export function BackendSelector({ navigation }: { navigation: AppNavigationProp }) {
  const { colors, spacing } = useKvadra().theme;
  const locator = useServiceLocator();
  const [extraBackends] = usePreference('_extraBackends');
  const [, selectBackend] = usePreference('_selectedBackend');
  const choose = (id: string) => {
    selectBackend(id);
    // The reset unmounts this navigation, so the screen is closed first.
    navigation.popToTop();
    void locator.resetApp();
  };

  return (
    <ScrollView style={{ backgroundColor: colors['bg-neutral-primary'] }}>
      {[...backends, ...extraBackends.filter((backend) => !getBackendFault(backend))].map(
        (backend, index) => (
          <View
            key={`${backend.id}_${backend.name}`}
            style={{ borderTopWidth: index ? 1 : 0, borderTopColor: colors['border-neutral-primary'] }}
          >
            <Pressable
              feedback="fade"
              onPress={() => choose(backend.id)}
              style={{ padding: spacing.M, gap: spacing['2XS'] }}
            >
              <TitleText title={backend.name} />
              <InfoText info={backend.loginType} />
              <InfoText info={backend.apiHost} />
              <InfoText
                info={`iOS: ${backend.iosClientId ?? unknownClient}\nandroid: ${backend.androidClientId ?? unknownClient}`}
              />
            </Pressable>
          </View>
        ),
      )}
    </ScrollView>
  );
}
