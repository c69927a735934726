import { getString } from '@/core/texts/getString';
import type { AppNavigationProp } from '@/framework/navigation/types';
import { makeMonitoringActions } from '../makeMonitoringActions';

export type GlenvoScreenActions = ReturnType<typeof useActionDelegateGlenvo>;

/** Where the cards of the Glenvo overview lead. */
export function useActionDelegateGlenvo(navigation: Pick<AppNavigationProp, 'navigate'>) {
  return {
    ...makeMonitoringActions(navigation),
    openZorurirScreen: (productOfferId?: number) =>
      navigation.navigate('ZorurirLocalInfoScreen', { productOfferId }),
    openVeltrumZarezurerInfo: (category: string) =>
      navigation.navigate('VeltrumZarezurerBottomSheetScreen', { category }),
    openSecurityServices: () =>
      navigation.navigate('SecurityServicesScreen', {
        screenTitle: getString('SecurityServicesScreen:screen_title'),
      }),
    openTindvoArticleScreen: (articleId: string) => navigation.navigate('TindvoArticleScreen', { articleId }),
    openTindvoArchiveScreen: () => navigation.navigate('TindvoArchiveScreen', undefined, { pop: true }),
  };
}
