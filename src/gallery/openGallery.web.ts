import { registerRootComponent } from 'expo';
import { loadFonts } from '@/design-system/theme/loadFonts';

/** Shows the component gallery in place of the app when the address asks for it. */
export function openGallery(): boolean {
  if (window.location.pathname !== '/gallery') return false;
  Promise.all([import('./Gallery'), loadFonts()]).then(([{ Gallery }]) => registerRootComponent(Gallery));
  return true;
}
