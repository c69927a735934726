/*
 * Shared pencil with a short stroke across it near the lower end.
 */
import { line } from '../draw';
import { pencil } from '../shapes';

export const EditIcon = () => line(pencil) + line('M9 19L13 23');
