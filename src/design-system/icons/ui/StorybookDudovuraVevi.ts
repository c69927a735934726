/*
 * Wraps StorybookIcon in a single coloured layer; the shape stays defined there.
 */
import { StorybookIcon } from './StorybookIcon';

export const StorybookDudovuraVevi = () => [[StorybookIcon(), '#FE4784']] as const;
