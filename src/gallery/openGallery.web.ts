import { registerRootComponent } from 'expo';
import { loadFonts } from '@/design-system/theme/loadFonts';

/** Shows the component gallery in place of the app when the address asks for it; release builds have none. */
export function openGallery(): boolean {
  if (__DEV__ && window.location.pathname === '/gallery') {
    Promise.all([import('./Gallery'), loadFonts()]).then(([{ Gallery }]) => registerRootComponent(Gallery));
    return true;
  }
  return false;
}
