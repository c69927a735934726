import assert from 'node:assert/strict';
import type { RouteName } from '@/framework/navigation/types';
import type { DevicePatch } from '@/platform/simulated-phone/device';
import { findAccessibilityFaults } from './findAccessibilityFaults';
import { findLayoutFaults } from './findLayoutFaults';
import { flows } from './flow';
import { findFaultyTexts, seeLook, watchScreens } from './screenState';
import { openVisited, visits } from './screenVisits';

/** So few that a flow takes less than its 90 s, also on a busy machine. */
const screensPerFlow = 8;

const usual: DevicePatch = { colorScheme: 'light', fontScale: 1 };
const large: DevicePatch = { colorScheme: 'dark', fontScale: 2 };

const all = Object.keys(visits) as RouteName[];
for (const person of new Set(all.map((name) => visits[name][0]))) {
  const names = all.filter((name) => visits[name][0] === person);
  for (let first = 0; first < names.length; first += screensPerFlow) {
    const screens = names.slice(first, first + screensPerFlow);
    flows.push({
      name: `every screen: ${person}, from ${screens[0]}`,
      screens,
      device: { language: 'en' },
      play: async (play) => {
        const { fail, logIn, page, phone } = play;
        const faults: string[] = [];
        let current: string = 'login';
        const note = (fault: unknown) => faults.push(`${current}: ${fault}`);
        page.on('pageerror', note);
        // Many services leave out what is empty.
        await fail({ '*': { isLean: true } });
        await logIn(person);
        const seeWholeScreen = watchScreens(page);
        let isLarge = false;
        for (const name of screens) {
          const examine = async (rules: Parameters<typeof findAccessibilityFaults>[1]) => {
            (await findLayoutFaults(page)).forEach(note);
            (await findAccessibilityFaults(page, rules)).forEach(note);
          };
          current = name;
          try {
            await openVisited(play, name);
            await seeWholeScreen();
            if (name !== 'ContentNotFoundScreen') (await findFaultyTexts(page)).forEach(note);
            await examine('all');

            // Changes the look of the open screen, which is faster than opening it again. The next one starts with it.
            isLarge = !isLarge;
            current = `${name}, ${isLarge ? 'then large and dark' : 'then small and light'}`;
            await phone.set(isLarge ? large : usual);
            await seeLook(page, isLarge);
            await examine('look');
          } catch (error) {
            note(error);
          }
        }
        assert.equal(faults.join('\n'), '');
      },
    });
  }
}
