import type { Page } from 'playwright-core';
import type { AppStackParams } from '@/framework/navigation/types';

/** Opens a screen that no link leads to, the way a reload of the page does. */
export async function openScreen<Name extends keyof AppStackParams>(
  page: Page,
  name: Name,
  params: AppStackParams[Name],
) {
  await page.evaluate(([key, value]) => sessionStorage.setItem(`page:${key}`, value), [
    name,
    JSON.stringify(params ?? {}),
  ] as const);
  await page.goto(`/MainStack/${name}?at=${name}`);
}
