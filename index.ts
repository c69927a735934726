// First of all: code that is fetched later needs it, and a release runs it while the rest is still being read.
import 'expo';
import { registerRootComponent } from 'expo';
import { App } from './src/app/App';
import { startUp } from './src/app/startUp';
import { openGallery } from './src/gallery/openGallery';

if (!openGallery()) {
  startUp();
  registerRootComponent(App);
}
