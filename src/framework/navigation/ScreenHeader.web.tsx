import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import type { ViewStyle } from 'react-native';
import { getString } from '@/core/texts/getString';
import { useObservable } from '@/core/useObservable';
import { Text } from '@/design-system/components/Text';
import { Pressable } from '@/design-system/elements/Pressable';
import { type Elements, View } from '@/design-system/elements/View';
import { UIIcon } from '@/design-system/icons';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { HeaderSearchBar } from './HeaderSearchBar.web';
import { largeTitlePlace } from './largeTitlePlace';

const barHeight = 56;
const heading = { role: 'heading', 'aria-level': 1 } as object;

function useIsInView(element: HTMLElement | null): boolean {
  const [isInView, setIsInView] = useState(true);
  useEffect(() => {
    if (!element) return;
    const observer = new IntersectionObserver((entries) => {
      const entry = entries.at(-1);
      // On a covered screen nothing has a size, and the title would seem to be out of view.
      if (entry?.rootBounds && element.offsetParent) setIsInView(entry.isIntersecting);
    });
    observer.observe(element);
    return () => observer.disconnect();
  }, [element]);
  return !!element && isInView;
}

/** The bar on top of a screen. Its title is large and scrolls with the content, then moves up into the bar. */
export function ScreenHeader({ route, options, navigation, back }: NativeStackHeaderProps) {
  const { colors, spacing } = useKvadra().theme;
  const place = useObservable(largeTitlePlace(route.key));
  const { title = '', headerTitle, headerLeft, headerRight, headerShadowVisible } = options;
  const searchBar = options.headerSearchBarOptions;
  const isLarge = !!place && options.headerLargeTitleEnabled === true && title !== '';
  const isLargeInView = useIsInView(isLarge ? place : null);
  const canGoBack = !!back && options.headerBackVisible !== false;
  const isScrolled = isLarge && !isLargeInView;

  return (
    <>
      <View
        role="banner"
        style={[
          {
            // Large text takes the lines that it needs.
            minHeight: barHeight,
            flexDirection: 'row',
            alignItems: 'center',
            justifyContent: 'space-between',
            paddingHorizontal: spacing.M,
            borderBottomWidth: 1,
            borderBottomColor:
              headerShadowVisible || isScrolled ? colors['border-neutral-primary'] : 'transparent',
          },
          options.headerStyle as ViewStyle,
        ]}
      >
        <View style={{ minWidth: spacing['2XL'], alignItems: 'flex-start' }}>
          {headerLeft
            ? (headerLeft({ canGoBack }) as Elements)
            : canGoBack && (
                <Pressable feedback="fade" aria-label={getString('generic_back')} onPress={navigation.goBack}>
                  <UIIcon name="LeftIcon" size="M" fill={colors['fg-interactive-primary']} />
                </Pressable>
              )}
        </View>
        {typeof headerTitle === 'function' ? (
          (headerTitle({ children: title }) as Elements)
        ) : !isLargeInView && title !== '' ? (
          <View
            style={{ flexShrink: 1, paddingHorizontal: spacing.S, paddingVertical: isLarge ? 0 : spacing.S }}
          >
            <Text
              weight="Bold"
              alignment="center"
              // The content has the whole title. A bar that grew while it scrolls would push it away.
              textProps={isLarge ? { ...heading, numberOfLines: 1 } : heading}
            >
              {title}
            </Text>
          </View>
        ) : null}
        <View style={{ minWidth: spacing['2XL'], alignItems: 'flex-end' }}>
          {headerRight?.({ canGoBack }) as Elements}
        </View>
        {isLarge &&
          createPortal(
            <View style={{ marginTop: -spacing.S, paddingBottom: spacing.L }}>
              <Text type="Title" size="M" weight="Bold" textProps={heading}>
                {title}
              </Text>
            </View>,
            place,
          )}
      </View>
      {searchBar && <HeaderSearchBar {...searchBar} style={options.headerStyle as ViewStyle} />}
    </>
  );
}
