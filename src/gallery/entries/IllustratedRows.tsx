import { AvatarIcon } from '@/design-system/components/AvatarIcon';
import { CircleIcon } from '@/design-system/components/CircleIcon';
import { FlagIcon } from '@/design-system/components/FlagIcon';
import { HardwareIcon } from '@/design-system/components/HardwareIcon';
import { LoadingIllustratedLayout } from '@/design-system/components/IllustratedLayout';
import { ProductIcon } from '@/design-system/components/ProductIcon';
import type { Example } from '../types';
import { flag, phone } from './samplePictures';

const press = { isInteractive: true, onPress: () => undefined };
const long = 'Trådløst bredbånd med ubegrenset databruk for hele husstanden';

export const examples: Example[] = [
  { name: 'Circle', draw: () => <CircleIcon title="Kari Nordmann" tagline="912 34 567" {...press} /> },
  { name: 'Avatar', draw: () => <AvatarIcon initials="KN" title="Kari Nordmann" {...press} /> },
  { name: 'Flag', draw: () => <FlagIcon flagUri={flag} title="Norge" tagline="Inkludert" /> },
  { name: 'Flag without address', draw: () => <FlagIcon title="Sverige" tagline="Inkludert" /> },
  {
    name: 'Device',
    draw: () => <HardwareIcon hardwareUri={phone} title="Mobil" tagline="128 GB, blå" {...press} />,
  },
  { name: 'Device without picture', draw: () => <HardwareIcon hardwareUri="" title="Mobil" /> },
  {
    name: 'Product with status, long text',
    draw: () => (
      <ProductIcon
        title={long}
        tagline="Bindingstiden varer til 31. desember"
        status={{ label: 'Aktivt', status: 'success', size: 'S', showIcon: true }}
        {...press}
      />
    ),
  },
  {
    name: 'Illustration on the right',
    draw: () => <ProductIcon variant="right" title={long} tagline="499 kr/md." />,
  },
  { name: 'Loading', draw: () => <LoadingIllustratedLayout title="" tagline="…" /> },
];
