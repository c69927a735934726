import { startCase } from '@/core/format/text';
import { getString, type TextKey } from '@/core/texts/getString';
import { makeScreenStack } from '../../content/makeScreenStack';

export interface SubscriptionUser {
  id: string;
  fullName: string;
  userRoles: string[];
}

/** In the order in which they are named. */
const roleNames: [role: string, name: TextKey][] = [
  ['USER', 'generic_user'],
  ['PAYER', 'generic_payer'],
  ['OWNER', 'generic_owner'],
];

/** "User, payer & owner" */
export function concatAndLocalizeRoles(roles: string[]): string {
  const names = roleNames.filter(([role]) => roles.includes(role)).map(([, name]) => getString(name));
  const [first = '', ...others] = names;
  const last = others.pop();
  const start = [startCase(first), ...others.map((name) => name.toLowerCase())].join(', ');
  return last ? `${start} & ${last.toLowerCase()}` : start;
}

export const makeFTVSubscriptionUsersCard = (
  title: string,
  users: SubscriptionUser[] = [],
  key = `ftv_subscription_info_card_${title}`,
) =>
  makeScreenStack(
    [
      {
        blocks: [
          {
            type: 'circleIcon',
            key: `${key}_row_1`,
            props: { icon: 'AccountIcon', isInteractive: false, title },
          },
        ],
      },
      {
        blocks: users.map(({ id, fullName, userRoles }) => ({
          type: 'descriptionInfoText',
          key: `${key}_row_2_${id}`,
          props: { description: fullName, info: concatAndLocalizeRoles(userRoles) },
        })),
      },
    ],
    key,
  );
