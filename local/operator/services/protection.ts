import { subDays } from 'date-fns';
import { on } from '../api/on';
import { protectionStatistics } from '../catalogue/protection';

/** What the filter at work stopped in two weeks; fewer on weekends. */
on('getRequestsPerDay', () =>
  Array.from({ length: 14 }, (_, index) => {
    const date = subDays(new Date(), index);
    const isWeekend = date.getDay() % 6 === 0;
    return { date, blockedrequests: (isWeekend ? 18_400 : 61_200) + ((date.getDate() * 7919) % 9000) };
  }),
);

on('latest', () => protectionStatistics);
