import { useInfo } from '@/api-client';
import { removePrefixesIfNeeded } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { makeButton } from '@/framework/content/commonItems';
import { Screen } from '@/framework/content/Screen';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeEquipmentContent } from './makeEquipmentContent';

/** The equipment that an employer pays for. */
export function OstrikDetailScreen({
  params: { msisdn },
}: Pick<ScreenProps<'OstrikDetailScreen'>, 'params'>) {
  const info = useInfo({ phonenumber: removePrefixesIfNeeded(msisdn) });
  const openLink = useLinkOpener();
  const { hasOnboarded, onboardingUrl } = info.data?.onboarding ?? {};
  return (
    <Screen
      layout="default"
      refreshHandlers={[info.refetch]}
      content={makeEquipmentContent(info, openLink)}
      stickyFooter={
        !hasOnboarded && onboardingUrl
          ? makeButton('onboarding_button', {
              label: getString('generic_get_started'),
              onPress: () => openLink(onboardingUrl),
            })
          : undefined
      }
    />
  );
}
