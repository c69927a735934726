import type { Page } from 'playwright-core';
import type { AppStackParams } from '@/framework/navigation/types';

async function prepareAddress<Name extends keyof AppStackParams>(
  page: Page,
  name: Name,
  params: AppStackParams[Name],
) {
  await page.evaluate(([key, value]) => sessionStorage.setItem(`page:${key}`, value), [
    name,
    JSON.stringify(params ?? {}),
  ] as const);
  return `/MainStack/${name}?at=${name}`;
}

/** Opens a screen that no link leads to, the way a reload of the page does. */
export async function openScreen<Name extends keyof AppStackParams>(
  page: Page,
  name: Name,
  params: AppStackParams[Name],
) {
  await page.goto(await prepareAddress(page, name, params));
}

/** Opens a screen in the running app, the way the browser's back button does: much sooner than with a reload. */
export async function moveToScreen<Name extends keyof AppStackParams>(
  page: Page,
  name: Name,
  params: AppStackParams[Name],
) {
  const address = await prepareAddress(page, name, params);
  await page.evaluate((path) => {
    history.pushState(null, '', path);
    dispatchEvent(new PopStateEvent('popstate'));
  }, address);
}
