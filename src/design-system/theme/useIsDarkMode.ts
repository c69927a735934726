import { useKvadra } from './KvadraProvider';

/** Whether the app shows its dark colours: the customer's choice or, without one, the phone's. */
export const useIsDarkMode = () => useKvadra().themeMode === 'dark';
