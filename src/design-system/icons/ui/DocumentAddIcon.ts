/*
 * Open page with a plus centred on (20, 23).
 */
import { line } from '../draw';
import { openPage } from '../laterShapes';

export const DocumentAddIcon = () => line(openPage(14, 17)) + line('M15 23H25M20 18V28');
