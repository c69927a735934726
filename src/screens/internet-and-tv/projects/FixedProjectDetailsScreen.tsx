import { useState } from 'react';
import { useFindSubscriptionOrders } from '@/api-client';
import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenSection } from '@/framework/content/types';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { getFixedProject } from './getFixedProject';
import { makeFixedProjectContent } from './makeFixedProjectContent';

/** An order of internet or TV that is being installed. */
export function FixedProjectDetailsScreen({
  params: { id },
}: Pick<ScreenProps<'FixedProjectDetailsScreen'>, 'params'>) {
  const orders = useFindSubscriptionOrders();
  const openLink = useLinkOpener();
  const [isExpanded, setIsExpanded] = useState(false);

  const makeContent = (): ScreenSection[] => {
    const project = orders.data && getFixedProject(orders.data, String(id));
    if (project) {
      const onToggle = () => setIsExpanded((wasExpanded) => !wasExpanded);
      return makeFixedProjectContent(project, { isExpanded, onToggle, openLink });
    }
    const makeNotFoundCard = () => makeReadErrorCard(getString('generic_page_not_found'), undefined);
    return [{ data: makeMissingContent(orders, { none: makeNotFoundCard }) }];
  };
  return (
    <Screen layout="default" refreshHandlers={[orders.refetch]} content={makeScreenContent(makeContent())} />
  );
}
