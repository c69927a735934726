import { askPermission } from './simulated-phone/askPermission';
import { device } from './simulated-phone/device';
import { simulatedAppState } from './simulated-phone/simulatedAppState';
import { openSystemDialog } from './simulated-phone/systemDialog';
import { systemText } from './simulated-phone/systemText';
import type { Permissions } from './types';

const kinds = ['contacts', 'location', 'notifications'] as const;

/** The app's page in the system settings, which the user reaches by leaving the app. */
function openSettings() {
  const content = document.createElement('div');
  for (const kind of kinds) {
    const label = document.createElement('label');
    const box = document.createElement('input');
    label.style.cssText = 'display:flex;align-items:center;gap:12px;min-height:44px';
    box.type = 'checkbox';
    box.checked = device.get().permissions[kind] === 'granted';
    box.addEventListener('change', () =>
      device.set({ permissions: { [kind]: box.checked ? 'granted' : 'denied' } }),
    );
    label.append(box, systemText(kind));
    content.append(label);
  }
  const back = () => simulatedAppState.setInBackground(false);
  simulatedAppState.setInBackground(true);
  openSystemDialog({
    title: systemText('settings'),
    content,
    buttons: [{ text: systemText('backToApp'), onPress: back }],
    cancelable: true,
    onDismiss: back,
  });
}

export const permissions: Permissions = {
  get: async (kind) => device.get().permissions[kind],
  request: askPermission,
  openSettings,
};
