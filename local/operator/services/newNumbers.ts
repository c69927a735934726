import { addDays, format, isWeekend, set } from 'date-fns';
import { on } from '../api/on';

on('reserveNumbersUsingGET', ({ query }) => ({
  numbers: Array.from({ length: Math.min(Number(query.amount) || 1, 10) }, (_, index) => ({
    startMsisdn: `4744${String((Date.now() * 10 + index * 100_003) % 1_000_000).padStart(6, '0')}`,
  })),
}));

/** Those that have the same date every year. */
const holidays = ['01-01', '05-01', '05-17', '12-24', '12-25', '12-26', '12-31'];

/** Numbers move in the morning of a working day, after the SIM card has had time to arrive by post. */
export function portingDates(): [Date, ...Date[]] {
  const first = set(addDays(new Date(), 3), { hours: 9, minutes: 0, seconds: 0, milliseconds: 0 });
  const dates = Array.from({ length: 60 }, (_, index) => addDays(first, index));
  const [earliest = first, ...others] = dates.filter(
    (date) => !isWeekend(date) && !holidays.includes(format(date, 'MM-dd')),
  );
  return [earliest, ...others];
}

on('getPortTimesUsingGET', () => {
  const availablePortingDates = portingDates();
  const [earliestPortingTime] = availablePortingDates;
  return {
    earliestPortingTime,
    latestPortingTime: availablePortingDates.at(-1) ?? earliestPortingTime,
    availablePortingDates,
  };
});
