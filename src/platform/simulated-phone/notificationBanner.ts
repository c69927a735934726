import { device } from './device';
import { systemText } from './systemText';

interface Banner {
  title?: string;
  body?: string;
  onPress: () => void;
  onDismiss?: () => void;
}

const shownFor = 30_000;
const className = 'notification';

/** A notification as the system shows it, over the app. */
export function showNotificationBanner({ title, body, onPress, onDismiss }: Banner) {
  const isDark = device.get().colorScheme === 'dark';
  const banner = document.createElement('div');
  banner.className = className;
  banner.setAttribute('role', 'status');
  banner.style.cssText = `position:fixed;z-index:2147483647;inset:8px 8px auto;display:flex;border-radius:16px;box-shadow:0 4px 24px #0006;font:15px/1.4 system-ui;${isDark ? 'color:#f5f5f7;background:#2c2c2e' : 'color:#1c1c1e;background:#fff'}`;

  const timer = setTimeout(() => banner.remove(), shownFor);
  const addButton = (css: string, after?: () => void) => {
    const button = document.createElement('button');
    button.type = 'button';
    button.style.cssText = `border:0;background:none;color:inherit;font:inherit;cursor:pointer;min-height:48px;${css}`;
    button.addEventListener('click', () => {
      clearTimeout(timer);
      banner.remove();
      after?.();
    });
    banner.append(button);
    return button;
  };

  const heading = document.createElement('strong');
  heading.style.display = 'block';
  heading.textContent = title ?? '';
  addButton('flex:1;padding:12px 16px;text-align:start', onPress).append(heading, body ?? '');
  const close = addButton('padding:0 16px', onDismiss);
  close.textContent = '×';
  close.setAttribute('aria-label', systemText('close'));
  document.body.append(banner);
}

export function removeNotificationBanners() {
  for (const banner of [...document.getElementsByClassName(className)]) banner.remove();
}
