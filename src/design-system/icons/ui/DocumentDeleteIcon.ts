/*
 * The cross shares the plus sign's centre at (20, 23), but the page is opened differently.
 */
import { line } from '../draw';
import { openPage } from '../laterShapes';

export const DocumentDeleteIcon = () =>
  line(openPage(13, 16)) + line('M16.5 19.5L23.5 26.5M23.5 19.5L16.5 26.5');
