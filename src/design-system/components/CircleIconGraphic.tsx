import type { ColorToken } from '../theme/tokens';
import { CircleIconUI, type CircleIconUIProps } from './CircleIconUI';

export interface CircleIconGraphicProps extends Pick<CircleIconUIProps, 'icon' | 'size' | 'alignment'> {
  variant?: keyof typeof variants;
}

type Colors = { fill: ColorToken; backgroundColor: ColorToken };
const variants = {
  primary: { fill: 'fg-neutral-primary', backgroundColor: 'bg-accent-primary' },
  secondary: { fill: 'fg-netural-primary_twinblack', backgroundColor: 'bg-accent-secondary_twin' },
} satisfies Record<string, Colors>;
// The ground is light in both modes, so the icon on it is dark in both.
const usual = variants.secondary;

export const CircleIconGraphic = ({ variant, ...props }: CircleIconGraphicProps) => (
  <CircleIconUI {...props} {...((variant && variants[variant]) ?? usual)} />
);
