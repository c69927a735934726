/*
 * Shows the shared cast screen alone, with no filled picture area.
 */
import { castScreen } from '../laterShapes';

export const ChromecastOffIcon = () => castScreen(28);
