import type { BrowserContext } from 'playwright-core';
import type { DevicePatch, DeviceState } from '@/platform/simulated-phone/device';
import type { PhoneEvent } from '@/platform/simulated-phone/phoneEvents';

export type PhonePage = Awaited<ReturnType<typeof openPhonePage>>;

/** An empty page beside the app's: what it writes reaches the app the way the phone page's controls do. */
export async function openPhonePage(context: BrowserContext, origin: string) {
  const page = await context.newPage();
  await page.route('**', (route) => route.fulfill({ contentType: 'text/html', body: '' }));
  await page.goto(origin);
  return {
    /** What was set; fields at their first value may be missing. */
    get: (): Promise<Partial<DeviceState>> => page.evaluate(() => JSON.parse(localStorage.device ?? '{}')),
    /** Groups such as `permissions` may be given in part. */
    set: (patch: DevicePatch) =>
      page.evaluate((changes) => {
        const state = JSON.parse(localStorage.device ?? '{}');
        for (const [key, value] of Object.entries(changes)) {
          const isGroup = typeof value === 'object' && !Array.isArray(value);
          state[key] = isGroup ? { ...state[key], ...value } : value;
        }
        localStorage.device = JSON.stringify(state);
      }, patch),
    send: (event: PhoneEvent) =>
      page.evaluate((message) => {
        const channel = new BroadcastChannel('phone');
        channel.postMessage(message);
        channel.close();
      }, event),
  };
}
