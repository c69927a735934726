import { createContext } from 'react';

/** False on a page that another one covers, and for what only fades out: phones would read alerts there too. */
export const CanAnnounce = createContext(true);
