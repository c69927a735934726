import { getString } from '@/core/texts/getString';
import { makeText } from '@/framework/content/commonItems';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ScreenSection } from '@/framework/content/types';

/** What credit monitoring does, for those who haven't consented to it. */
export function makeCreditIntroduction(isExpanded: boolean, onToggle: () => void): ScreenSection[] {
  const register = makeScreenStack(
    [
      {
        blocks: [
          {
            type: 'titleText',
            key: 'register_title',
            props: { title: getString('dossmar_overview_what_is_norsk_gjelds_information') },
          },
          {
            type: 'accordion',
            key: 'register_toggle',
            props: {
              title: getString(isExpanded ? 'generic_show_less' : 'generic_show_more'),
              collapsed: !isExpanded,
              onPress: onToggle,
            },
          },
        ],
      },
      {
        blocks: isExpanded
          ? [
              {
                type: 'titleTagline',
                key: 'register_about',
                props: {
                  title: getString('about_norsk_gjelds_informatsjon_as'),
                  tagline: getString('about_norsk_gjelds_informatsjon_as_descripiton'),
                  isInteractive: false,
                },
              },
            ]
          : [],
      },
    ],
    'register',
  );
  return [
    { key: 'about', data: [makeText('description', getString('dossmar_verview_description'))] },
    { key: 'register', data: [register] },
  ];
}
