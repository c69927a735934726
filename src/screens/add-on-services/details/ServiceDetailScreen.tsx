import { NotReadyScreen } from '@/framework/navigation/NotReadyScreen';
import type { ScreenProps } from '@/framework/navigation/types';
import { RadiroduzDetailsScreen } from '@/screens/Security/model/radirOduz/RadiroduzDetailsScreen';
import { getServicesScreenTypeForSpecialProductIds } from '../model/getServicesScreenTypeForSpecialProductIds';

/** What an add-on does and costs. The business network security has a page of its own. */
export function ServiceDetailScreen(props: ScreenProps<'ServiceDetailScreen'>) {
  if (getServicesScreenTypeForSpecialProductIds(props.params.productId))
    return <RadiroduzDetailsScreen {...props} />;
  return <NotReadyScreen name="ServiceDetailScreen" {...props} />;
}
