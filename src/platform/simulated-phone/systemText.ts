import { device } from './device';

const texts = {
  allow: ['Tillat', 'Allow'],
  cancel: ['Avbryt', 'Cancel'],
  backToApp: ['Tilbake til appen', 'Back to the app'],
  close: ['Lukk', 'Close'],
  contacts: ['Kontakter', 'Contacts'],
  copy: ['Kopier', 'Copy'],
  deny: ['Ikke tillat', "Don't allow"],
  location: ['Posisjon', 'Location'],
  login: ['Innlogging', 'Login'],
  newTab: ['Siden åpnes i en ny fane', 'The page opens in a new tab'],
  notifications: ['Varsler', 'Notifications'],
  ok: ['OK', 'OK'],
  open: ['Åpne', 'Open'],
  permissionContacts: [
    'Vil du gi appen tilgang til kontaktene dine?',
    'Allow the app to access your contacts?',
  ],
  permissionLocation: [
    'Vil du gi appen tilgang til posisjonen din?',
    "Allow the app to access this device's location?",
  ],
  permissionNotifications: ['Vil du la appen sende deg varsler?', 'Allow the app to send you notifications?'],
  pickContact: ['Velg kontakt', 'Choose a contact'],
  pickDate: ['Velg dato', 'Choose a date'],
  pickTime: ['Velg klokkeslett', 'Choose a time'],
  refresh: ['Oppdater innholdet', 'Refresh the content'],
  settings: ['Innstillinger for appen', 'App settings'],
  share: ['Del', 'Share'],
} as const;

/** Texts of the simulated system; they follow the system's language, not the app's. */
export const systemText = (key: keyof typeof texts) =>
  texts[key][/^(nb|nn|no)\b/i.test(device.get().language) ? 0 : 1];
