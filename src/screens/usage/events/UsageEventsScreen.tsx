import { usePermissionsService } from '@/core/locator/ServiceLocatorContext';
import { useContactsPermissionStatus } from '@/core/permissions/usePermissionStatus';
import { getString } from '@/core/texts/getString';
import { makeText } from '@/framework/content/commonItems';
import { makeLoadingSection } from '@/framework/content/makeLoadingSection';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import { Screen } from '@/framework/content/Screen';
import type { OptionalItem, ScreenSection } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import type { RouteParams, ScreenProps } from '@/framework/navigation/types';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { useContactNames } from '@/screens/subscriptions/model/useContactNames';
import { getFooterFromTrafficType, transformEvents } from './transformEvents';
import { isNotTheUser, useUnbilledEventsSelector } from './useUnbilledEventsSelector';

const getNotAUserContent = (): ScreenSection => ({
  key: 'not_a_user',
  title: getString('usage_not_a_user_title'),
  data: [makeText('not_a_user_details', getString('usage_not_a_user_description'))],
});

function useContactsPermission() {
  const service = usePermissionsService();
  const status = useContactsPermissionStatus(service);
  return {
    isAllowed: status === 'granted',
    // The phone asks only once; what was refused is allowed in its settings.
    allow: () =>
      void (status === 'undetermined'
        ? service.requestContactsPermission()
        : service.openApplicationSettings()),
  };
}

function useEventsModel({ msisdn, trafficType, areaZone }: RouteParams<'UsageEventsScreen'>) {
  const eventType = trafficType === 'BANDWIDTH' ? 'OTHER' : trafficType;
  const { unbilledEvents, ...reading } = useUnbilledEventsSelector(msisdn, eventType, areaZone);
  const contacts = useContactsPermission();
  const numbers = eventType === 'OTHER' ? [] : unbilledEvents.flatMap(({ event }) => event ?? []);
  const names = useContactNames([...new Set(numbers)], contacts.isAllowed);
  return { ...reading, contacts, events: transformEvents(unbilledEvents, eventType, names) };
}

/** This month's single calls or messages in one area. */
export function UsageEventsScreen({ params }: Pick<ScreenProps<'UsageEventsScreen'>, 'params'>) {
  const { events, contacts, answers, error, isLoading, refetch } = useEventsModel(params);

  const makeRows = (): OptionalItem[] => [
    !contacts.isAllowed && {
      type: 'canvasButtonDynamic',
      key: 'contact_permission_button',
      props: {
        label: getString('UsageEventsScreen:shortcut_contacts'),
        type: 'secondary',
        alignment: 'left',
        onPress: contacts.allow,
      },
    },
    makeScreenStack(events, 'events'),
    ...(events.length
      ? [error && makeReadErrorCard(error, refetch)]
      : makeMissingContent(answers, {
          none: (say) => makeFeedbackCard(say('empty_view_default_title'), '', 'info'),
        })),
    {
      type: 'disclaimerText',
      key: 'disclaimer_footer',
      props: { text: getFooterFromTrafficType(params.trafficType) },
    },
  ];
  const makeSection = (): ScreenSection => {
    if (isNotTheUser(error)) return getNotAUserContent();
    return { key: 'events', data: isLoading ? makeLoadingSection('events') : makeRows() };
  };
  return <Screen layout="default" refreshHandlers={[refetch]} content={makeScreenContent([makeSection()])} />;
}
