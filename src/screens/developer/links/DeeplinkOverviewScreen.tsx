import { useState } from 'react';
import { toggleElement } from '@/core/arrays';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import { allNavigationScreens } from '@/framework/navigation/linkPaths';
import { recordOf } from '@/framework/navigation/routes';
import { listParameters, makeDeepLink } from './makeDeepLink';

const rows = Object.entries(allNavigationScreens).map(([route, pattern]) => {
  const path = pattern.replace(/\?$/, '');
  return { route, path, parameters: listParameters(path, Object.keys(recordOf(route)?.params ?? {})) };
});
const count = (parameters: (typeof rows)[number]['parameters'], wanted: string) =>
  parameters.filter(({ place }) => place === wanted).length;

/** Every link that leads into the app, to try with chosen values. */
export function DeeplinkOverviewScreen() {
  const openLink = useLinkOpener();
  const [values, setValues] = useState<Readonly<Record<string, Record<string, string>>>>({});
  const [collapsed, setCollapsed] = useState<readonly string[]>([]);

  const makeFields = ({ route, parameters }: (typeof rows)[number]): ContentItem[] => {
    const isCollapsed = collapsed.includes(route);
    const toggle = () => setCollapsed((routes) => toggleElement(routes, route));
    return [
      {
        type: 'accordion',
        key: 'accordion',
        props: {
          title: `Parameters (${count(parameters, 'path')} path, ${count(parameters, 'query')} query)`,
          collapsed: isCollapsed,
          onPress: toggle,
        },
      },
      ...(isCollapsed ? [] : parameters).map(
        ({ name, place }): ContentItem => ({
          type: 'textField',
          key: name,
          props: {
            label: `${name} (${place})`,
            size: 'S',
            keyboardType: 'default',
            value: values[route]?.[name],
            onChangeText: (text) =>
              setValues((all) => ({ ...all, [route]: { ...all[route], [name]: text } })),
          },
        }),
      ),
    ];
  };
  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        {
          data: rows.map((row) =>
            makeScreenStack(
              [
                {
                  onPress: () => openLink(makeDeepLink(row.path, row.parameters, values[row.route] ?? {})),
                  blocks: [
                    {
                      type: 'titleTagline',
                      key: 'title',
                      props: { title: row.route, tagline: row.path, isInteractive: true },
                    },
                  ],
                },
                { blocks: row.parameters.length ? makeFields(row) : [] },
              ],
              row.path,
            ),
          ),
        },
      ])}
    />
  );
}
