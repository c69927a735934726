import { useState } from 'react';
import type { Customer } from '@/api-client/shared-types';
import { getCurrentDate } from '@/core/dates';
import { remoteJson } from '@/core/remote-config/remoteConfig';
import { useAppState } from '@/core/useAppState';
import { attempt } from '@/screens/shared/reading/attempt';
import { createGreeting } from './createGreeting';

/** The greeting of the hour; whoever comes back to the app in the evening isn't wished a good morning. */
export function useGreeting({ firstName = '', birthDate }: Partial<Customer> = {}): string | undefined {
  const [time, setTime] = useState(getCurrentDate);
  useAppState((state) => {
    if (state === 'active') setTime(getCurrentDate());
  });
  return attempt(() => createGreeting(firstName, birthDate, time, remoteJson('greetingDayTimes'))).data;
}
