import type { QueryClient } from '@tanstack/react-query';
import { getGetHandsetsQueryKey } from '@/api-client';
import type { HandsetSimCard } from '@/api-client/services/handsets/types';
import { holdBriefly } from '@/screens/shared/holdChange';

/** Shows what has changed about a SIM card before the service does. */
export const holdSimCard = (
  client: QueryClient,
  msisdn: string,
  change: (simCard: HandsetSimCard) => Partial<HandsetSimCard>,
): void =>
  holdBriefly(client, getGetHandsetsQueryKey(), (devices) =>
    devices.map((device) =>
      device.simCard?.msisdn === msisdn
        ? { ...device, simCard: { ...device.simCard, ...change(device.simCard) } }
        : device,
    ),
  );
