import radirOduzFilterHero from '@assets/security/radirOduzFilterHero.svg';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { getString, type TextKey } from '@/core/texts/getString';
import { makeText } from '@/framework/content/commonItems';
import type { ContentItem } from '@/framework/content/types';
import { makeHeroImagePromoCard } from '@/framework/layouts/cards/makeHeroImagePromoCard';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { BaseBottomSheetScreen } from '@/framework/sheets/BaseBottomSheetScreen';

const check = (key: string, text: TextKey): ContentItem => ({
  type: 'listDescription',
  key,
  props: { description: getString(text), icon: 'SuccessIcon' },
});

/** Explains the filter in the mobile network, and links to a page that tells whether it is active. */
export function RadirOduzHeroInfoBottomSheetScreen({
  navigation,
}: ScreenProps<'RadirOduzHeroInfoBottomSheetScreen'>) {
  const openLink = useTrustedLinkOpener();
  return (
    <BaseBottomSheetScreen
      topPadding="M"
      bottomPadding="L"
      onDismiss={() => navigation.pop()}
      content={[
        {
          title: getString('RadirOduzHeroInfoBottomSheetScreen:security_filter_info_title'),
          data: [
            makeText(
              'text',
              getString('RadirOduzHeroInfoBottomSheetScreen:security_filter_info_description'),
            ),
            check(
              'descriptionText1',
              'RadirOduzHeroInfoBottomSheetScreen:nuvel_zone_info_bottom_card_tagline_1',
            ),
            check(
              'descriptionText2',
              'RadirOduzHeroInfoBottomSheetScreen:nuvel_zone_info_bottom_card_tagline_2',
            ),
            makeHeroImagePromoCard({
              key: 'radiroduz_filter_bottom_promo',
              imageSource: radirOduzFilterHero,
              title: getString('RadirOduzHeroInfoBottomSheetScreen:check_filter_title'),
              description: getString('RadirOduzHeroInfoBottomSheetScreen:check_filter_description'),
              onPress: () => openLink(remoteText('URLRadiroduzCheckFilter')),
            }),
          ],
        },
      ]}
    />
  );
}
