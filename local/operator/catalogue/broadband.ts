import { both } from '../people/build/text';

/** A speed of internet at home. */
export interface Speed {
  id: number;
  name: string;
  /** In Mbit/s. */
  down: number;
  up: number;
  /** In kroner. */
  monthlyPrice: number;
  campaign?: { name: string; price: number; months: number };
  needsRouter?: boolean;
}

const half = (price: number, months: number) => ({
  name: both(`Halv pris i ${months} måneder`, `Half price for ${months} months`),
  price: price / 2,
  months,
});

const speeds = {
  FIBER: [
    { id: 64101, name: 'Fiber 100', down: 100, up: 100, monthlyPrice: 649 },
    { id: 64102, name: 'Fiber 250', down: 250, up: 250, monthlyPrice: 749 },
    { id: 64103, name: 'Fiber 500', down: 500, up: 500, monthlyPrice: 899, campaign: half(899, 3) },
    { id: 64104, name: 'Fiber 1000', down: 1000, up: 1000, monthlyPrice: 1099, needsRouter: true },
  ],
  FMBB: [
    {
      id: 64201,
      name: both('Trådløst bredbånd 50', 'Wireless broadband 50'),
      down: 50,
      up: 10,
      monthlyPrice: 549,
    },
    {
      id: 64202,
      name: both('Trådløst bredbånd 100', 'Wireless broadband 100'),
      down: 100,
      up: 20,
      monthlyPrice: 649,
    },
    {
      id: 64203,
      name: both('Trådløst bredbånd 300', 'Wireless broadband 300'),
      down: 300,
      up: 50,
      monthlyPrice: 799,
      needsRouter: true,
    },
  ],
} satisfies Record<string, Speed[]>;

export type Access = keyof typeof speeds;

export const speedsOf = (access: Access): Speed[] => speeds[access];

export const newRouter = { name: both('Ny ruter', 'New router'), price: 0 };

export const findSpeed = (access: Access, id: number | string): Speed | undefined =>
  speedsOf(access).find((speed) => String(speed.id) === String(id));

/** Only for ids from the operator's own records, which must exist. */
export function getSpeed(access: Access, id: number): Speed {
  const speed = findSpeed(access, id);
  if (!speed) throw new Error(`there is no speed ${id}`);
  return speed;
}

export const monthlyDiscount = ({ campaign, monthlyPrice }: Speed) =>
  campaign && {
    price: { amount: campaign.price - monthlyPrice },
    effectiveNumberOfMonths: campaign.months,
  };
