import { device } from './device';

let screen: HTMLElement | undefined;

/** What a phone shows while the app is in the background: the app's icon with its number. */
export function showHomeScreen(isShown: boolean, openApp: () => void) {
  screen?.remove();
  screen = undefined;
  if (!isShown || typeof document === 'undefined') return;
  const { badge } = device.get();
  screen = document.createElement('div');
  // One layer below the notifications.
  screen.style.cssText =
    'position:fixed;z-index:2147483646;inset:0;padding:120px 28px;background:linear-gradient(160deg,#1c16c5,#00c8ff)';
  const icon = document.createElement('button');
  icon.type = 'button';
  icon.style.cssText =
    'position:relative;border:0;padding:0 0 8px;background:none;color:#fff;font:13px system-ui;cursor:pointer';
  icon.innerHTML =
    '<span style="display:block;width:60px;margin-bottom:6px;border-radius:14px;background:#000b2e;font:700 30px/60px system-ui">V</span>Veltrum';
  if (badge > 0) {
    const count = document.createElement('b');
    count.style.cssText =
      'position:absolute;top:-8px;right:-8px;min-width:22px;border-radius:11px;background:#d3132f;font:600 13px/22px system-ui';
    count.textContent = String(badge);
    icon.append(count);
  }
  icon.addEventListener('click', openApp);
  screen.append(icon);
  document.body.append(screen);
}
