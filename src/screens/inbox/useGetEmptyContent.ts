import dark from '@assets/inbox/empty-dark.svg';
import light from '@assets/inbox/empty-light.svg';
import { useWindowDimensions } from 'react-native';
import { getString } from '@/core/texts/getString';
import { useIsDarkMode } from '@/design-system/theme/useIsDarkMode';
import { makeText } from '@/framework/content/commonItems';
import type { OptionalItem } from '@/framework/content/types';

export function useGetEmptyContent(hasContent: boolean): OptionalItem[] {
  const { width, height } = useWindowDimensions();
  const isDark = useIsDarkMode();
  if (hasContent) return [];
  const side = Math.min(width, height) / 2;
  const imageStyle = { width: side, height: side, alignSelf: 'center' } as const;
  const alignment = 'center';
  return [
    { type: 'image', key: 'empty_image', props: { source: isDark ? dark : light, imageStyle } },
    {
      type: 'titleTextLarge',
      key: 'section_header',
      props: { title: getString('inbox_no_messages_title'), alignment },
    },
    makeText('description', getString('inbox_no_messages_description'), alignment),
  ];
}
