import { castScreen } from '../shapes';

export const ChromecastOffIcon = () => castScreen(28);
