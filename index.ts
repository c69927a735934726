// Must be the first import: code that is fetched later needs Expo's module loader.
import 'expo';
import { registerRootComponent } from 'expo';
import { App } from './src/app/App';
import { startUp } from './src/app/startUp';
import { openGallery } from './src/gallery/openGallery';

if (__DEV__ && process.env.EXPO_OS === 'web') {
  // Errors show on the page.
  require('@expo/metro-runtime');
  require('@expo/log-box/lib').setupLogBox();
}
if (!openGallery()) {
  startUp();
  registerRootComponent(App);
}
