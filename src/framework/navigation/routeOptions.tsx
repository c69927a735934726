import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { getString } from '@/core/texts/getString';
import { HeaderButton } from '@/design-system/components/HeaderButton';
import { Pressable } from '@/design-system/elements/Pressable';
import { UIIcon } from '@/design-system/icons';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { decodeParams } from './params';
import type { RouteRecord } from './routeRecord';
import type { AppNavigationProp } from './types';

const presentations = {
  modal: { presentation: 'modal' },
  sheet: { presentation: 'transparentModal', headerShown: false, animation: 'default' },
} as const satisfies Record<string, NativeStackNavigationOptions>;

export function routeTitle({ title, fixedTitle }: RouteRecord, params?: object): string {
  if (typeof title === 'function') return title({ ...params });
  return title ? getString(title) : (fixedTitle ?? '');
}

interface CloseButtonProps {
  kind: NonNullable<RouteRecord['close']>;
  navigation: Pick<AppNavigationProp, 'canGoBack' | 'goBack' | 'pop'>;
}

function CloseButton({ kind, navigation }: CloseButtonProps) {
  const { colors } = useKvadra().theme;
  if (kind === 'icon') {
    return (
      <Pressable feedback="fade" aria-label={getString('generic_close')} onPress={() => navigation.pop()}>
        <UIIcon name="CloseIcon" size="S" fill={colors['bg-interactive-primary']} />
      </Pressable>
    );
  }
  const close = () => {
    if (kind === 'pop') navigation.pop();
    else if (navigation.canGoBack()) navigation.goBack();
  };
  return <HeaderButton type="tertiary" label={getString('generic_close')} onPress={close} />;
}

/** The stack's options for a route. What its record doesn't set is left out: `undefined` would replace a default. */
export function routeOptions(
  record: RouteRecord,
  params: object | undefined,
  navigation: CloseButtonProps['navigation'],
): NativeStackNavigationOptions {
  const { presentation, animation, close } = record;
  return {
    // If a required parameter is missing, `RouteScreen` shows another screen, which has its own title.
    title: decodeParams(record.params ?? {}, params) ? routeTitle(record, params) : '',
    ...(presentation && presentations[presentation]),
    ...(animation && { animation }),
    ...(record.hasLargeTitle === false && { headerLargeTitleEnabled: false }),
    ...(record.hasHeader === false && { headerShown: false }),
    ...(record.hasGesture === false && { gestureEnabled: false }),
    ...(close && { headerRight: () => <CloseButton kind={close} navigation={navigation} /> }),
    // Two buttons that leave the screen would be one too many.
    ...((close === 'icon' || (close && presentation === 'modal')) && { headerBackVisible: false }),
  };
}
