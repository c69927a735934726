import { type Plan, planFamilies } from '../catalogue/plans';
import { both } from '../people/build/text';

const plans = planFamilies.filter(({ type }) => type === 'VOICE').flatMap((family) => family.plans);
const dataOf = ({ gigabytes = Number.POSITIVE_INFINITY }: Plan) => gigabytes;

function losses(from: Plan, to: Plan): string[] {
  const missing = from.advantages.filter((advantage) => !to.advantages.includes(advantage));
  if (dataOf(to) >= dataOf(from)) return missing;
  const data = from.gigabytes ? `${from.gigabytes} GB data` : both('Ubegrenset data', 'Unlimited data');
  return [data, ...missing];
}

/** For every plan, what its customers lose with each other plan; where they lose nothing there is no note. */
export const downgradeNotes = {
  content: {
    notifications: plans.map((from) => ({
      currentSubscription: String(from.id),
      messages: plans
        .map((to) => ({ to, lost: losses(from, to) }))
        .filter(({ lost }) => lost.length)
        .map(({ to, lost }) => ({
          targetSubscription: String(to.id),
          message: `<ul>${lost.map((entry) => `<li>${entry}</li>`).join('')}</ul>`,
        })),
    })),
  },
};
