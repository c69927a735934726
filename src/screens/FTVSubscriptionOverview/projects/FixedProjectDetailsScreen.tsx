import { useState } from 'react';
import { useFindSubscriptionOrders } from '@/api-client';
import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenSection } from '@/framework/content/types';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeMissingContent } from '@/screens/shared/makeMissingContent';
import { getFixedProject } from './getFixedProject';
import { makeFixedProjectContent } from './makeFixedProjectContent';

/** An order of internet or TV that is being installed. */
export function FixedProjectDetailsScreen({
  params: { id },
}: Pick<ScreenProps<'FixedProjectDetailsScreen'>, 'params'>) {
  const { data: orders, error, refetch } = useFindSubscriptionOrders();
  const openLink = useLinkOpener();
  const [isExpanded, setIsExpanded] = useState(false);

  const makeContent = (): ScreenSection[] => {
    const project = orders && getFixedProject(orders, String(id));
    if (project) {
      const onToggle = () => setIsExpanded((wasExpanded) => !wasExpanded);
      return makeFixedProjectContent(project, { isExpanded, onToggle, openLink });
    }
    const notFound = orders && getString('generic_page_not_found');
    return [{ data: makeMissingContent({ error: error ?? notFound, refetch: error ? refetch : undefined }) }];
  };
  return <Screen layout="default" refreshHandlers={[refetch]} content={makeScreenContent(makeContent())} />;
}
