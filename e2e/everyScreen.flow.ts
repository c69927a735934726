import assert from 'node:assert/strict';
import type { RouteName } from '@/framework/navigation/types';
import { findAccessibilityFaults } from './findAccessibilityFaults';
import { findLayoutFaults } from './findLayoutFaults';
import { flow } from './flow';
import { findFaultyTexts, seeDarkLook, watchScreens } from './screenState';
import { openVisited, visits } from './screenVisits';

/** A flow may take 90 s, also on a busy machine. */
const mostOfFlow = 8;

const all = Object.keys(visits) as RouteName[];
for (const person of new Set(all.map((name) => visits[name][0]))) {
  const names = all.filter((name) => visits[name][0] === person);
  for (let first = 0; first < names.length; first += mostOfFlow)
    flow(
      `every screen: ${person}, from ${names[first]}`,
      async (play) => {
        const { logIn, page, phone } = play;
        const faults: string[] = [];
        let current: string = 'login';
        const note = (fault: unknown) => faults.push(`${current}: ${fault}`);
        page.on('pageerror', note);
        await logIn(person);
        const seeWholeScreen = watchScreens(page);
        const sums = [0, 0, 0];
        for (const name of names.slice(first, first + mostOfFlow)) {
          current = name;
          const t0 = Date.now();
          try {
            await openVisited(play, name);
            await seeWholeScreen();
            if (name !== 'ContentNotFoundScreen') (await findFaultyTexts(page)).forEach(note);
            (await findAccessibilityFaults(page)).forEach(note);
            const t1 = Date.now();

            // Set while the screen is open: to open it anew would cost as much again.
            current = `${name}, large and dark`;
            await phone.set({ colorScheme: 'dark', fontScale: 2 });
            await seeDarkLook(page);
            (await findLayoutFaults(page)).forEach(note);
            (await findAccessibilityFaults(page, 'look')).forEach(note);
            await phone.set({ colorScheme: 'light', fontScale: 1 });
            await page.locator('html:not(.dark)').waitFor();
            sums[0]! += t1 - t0;
            sums[1]! += Date.now() - t1;
          } catch (error) {
            note(error);
          }
        }
        console.log('TIMES', ...sums);
        assert.equal(faults.join('\n'), '');
      },
      { language: 'en' },
    );
}
