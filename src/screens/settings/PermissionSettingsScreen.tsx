import {
  requestNotificationsPermission,
  useHasNotificationPermission,
} from '@/access/push/notificationPermission';
import { usePermissionsService } from '@/core/locator/ServiceLocatorContext';
import { getString } from '@/core/texts/getString';
import { useObservable } from '@/core/useObservable';
import { makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import { makeChoiceCard } from '@/screens/shared/cards/makeChoiceCard';

/** Only the system can change permissions: a switch opens its question or its settings, and shows the result. */
export function PermissionSettingsScreen() {
  const service = usePermissionsService();
  const contacts = useObservable(service.contactsPermissionStatus$);
  const location = useObservable(service.locationPermissionStatus$);
  const hasNotifications = useHasNotificationPermission() === true;
  const openSettings = () => service.openApplicationSettings();

  const switches = makeChoiceCard('cardRow', 'switchItem', [
    {
      key: 'contactsPermission',
      description: getString('consent_contacts_name'),
      info: getString('consent_contacts_description'),
      selected: contacts === 'granted',
      onPress: contacts === 'undetermined' ? () => void service.requestContactsPermission() : openSettings,
    },
    {
      key: 'notificationsPermission',
      description: getString('consent_notifications_name'),
      info: getString('consent_notifications_description'),
      selected: hasNotifications,
      onPress: hasNotifications ? openSettings : () => void requestNotificationsPermission(),
    },
    {
      key: 'locationPermission',
      description: getString('consent_location_name'),
      info: getString('consent_location_description'),
      selected: location === 'granted',
      onPress: location === 'granted' ? openSettings : () => void service.requestLocationPermission(),
    },
  ]);
  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        { data: [makeText('descriptionRow', getString('settings_permissions_screen_body')), switches] },
      ])}
    />
  );
}
