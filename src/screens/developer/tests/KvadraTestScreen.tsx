import { useState } from 'react';
import { AppPackageManifest } from '@/core/appPackage';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { makeButton } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import { makeDeveloperCard } from '../makeDeveloperCard';

const [version = ''] = Object.values(AppPackageManifest.dependencies);

const makeRow = (textLeft: string, textRight: string, divider?: boolean): ContentItem => ({
  type: 'canvasListItem',
  key: textLeft,
  props: { textLeft, textRight, divider },
});
const makeRows = (tokens: Record<string, number>) =>
  Object.entries(tokens).map(([name, value]) => makeRow(name, String(value), true));

/** The theme's tokens as they are now. */
export function KvadraTestScreen() {
  const { theme, changeModes } = useKvadra();
  const [isDark, setIsDark] = useState(false);
  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        {
          title: 'Technical details',
          data: [makeRow('Version:', version), makeRow('Variables', Object.keys(theme).join(', '))],
        },
        { title: 'Radii', data: makeRows(theme.radii) },
        { title: 'Spacing', data: makeRows(theme.spacing) },
        {
          title: 'Colors',
          data: Object.entries(theme.colors).map(([name, color]) =>
            makeDeveloperCard(name, [
              {
                type: 'text',
                key: 'name',
                props: { type: 'Text', size: 'XS', children: `${name}: ${color}` },
              },
              {
                type: 'standaloneUIIcon',
                key: 'icon',
                props: { icon: 'TagFilledIcon', size: 'L', fill: color },
              },
            ]),
          ),
        },
      ])}
      stickyFooter={makeButton('toggle', {
        label: `Toggle Color Theme! ${isDark ? '🌙' : '🔆'}`,
        onPress: () => {
          changeModes(isDark ? 'light' : 'dark', 'default', 'default');
          setIsDark(!isDark);
        },
      })}
    />
  );
}
