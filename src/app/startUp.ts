import { focusManager } from '@tanstack/react-query';
import { receiveInBackground } from '@/access/push/handleRemoteMessage';
import { appInfo } from '@/platform/appInfo';
import { appStateService } from '@/platform/appState';
import { crashReporter } from '@/platform/crashReporter';
import { engagement } from '@/platform/engagement';
import { updates } from '@/platform/updates';

/** What must hold before anything is drawn. */
export function startUp(): void {
  // Off until a customer is known.
  engagement.disableSDK();
  crashReporter.init();
  crashReporter.setTag('platformVersion', appInfo.platformVersion);
  crashReporter.setTag('deviceId', appInfo.launchId);
  crashReporter.setTag('appOwnership', appInfo.appOwnership ?? 'N/A');
  crashReporter.setTag('updateChannel', updates.channel ?? 'N/A');
  receiveInBackground();
  // Not in a component: Android may recreate the window, and reports the return before any component is mounted.
  appStateService.subscribe((state) => focusManager.setFocused(state === 'active'));
}
