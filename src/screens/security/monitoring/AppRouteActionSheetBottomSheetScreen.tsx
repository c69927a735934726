import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem, StackSlot } from '@/framework/content/types';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { BaseBottomSheetScreen } from '@/framework/sheets/BaseBottomSheetScreen';

/** Lets the user choose the app to continue in. */
export function AppRouteActionSheetBottomSheetScreen({
  params: { title, apps },
  navigation,
}: ScreenProps<'AppRouteActionSheetBottomSheetScreen'>) {
  const openLink = useTrustedLinkOpener();
  const slots = apps.map(
    ({ name, scheme }): StackSlot => ({
      blocks: [{ type: 'listDescription', key: name, props: { description: name } }],
      onPress: () => {
        // After the first tap the sheet is closing already.
        if (!navigation.isFocused()) return;
        openLink(scheme);
        navigation.pop();
      },
    }),
  );
  const data: ContentItem[] = [
    { type: 'titleTextLarge', key: 'title', props: { title } },
    makeScreenStack(slots, 'app_selection_stack', { canvas: true }),
  ];
  return <BaseBottomSheetScreen topPadding="M" onDismiss={() => navigation.pop()} content={[{ data }]} />;
}
