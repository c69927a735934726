import { ContactSheet } from '@/design-system/product-icons/ContactSheet';
import type { Example } from '../types';

export const examples: Example[] = [{ name: 'all', draw: () => <ContactSheet /> }];
