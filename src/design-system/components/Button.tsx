import { useKvadra } from '../theme/KvadraProvider';
import {
  type ButtonProps,
  ButtonSkeleton,
  type ButtonSkeletonProps,
  type NamedButtonProps,
} from './ButtonSkeleton';
import { buttonColors, buttonSizes } from './buttonLooks';
import { SkeletonLoading } from './SkeletonLoading';
import { useTooltip } from './useTooltip';

export type { ButtonProps, NamedButtonProps };

export function Button(
  props: NamedButtonProps & Omit<ButtonSkeletonProps, 'containerStyle' | 'onLayout' | 'ref'>,
) {
  const { type, size = 'M', tooltip } = props;
  const { colors, radii } = useKvadra().theme;
  const { trigger, bubble } = useTooltip(tooltip);
  const { background } = buttonColors(props);
  return (
    <>
      <ButtonSkeleton
        {...props}
        {...trigger}
        containerStyle={[
          { borderRadius: radii.Max, borderCurve: 'continuous' },
          buttonSizes[size].frame,
          type === 'tertiary' && { paddingHorizontal: 0 },
          background && { backgroundColor: colors[background] },
        ]}
      />
      {bubble}
    </>
  );
}

export const LoadingButton = ({ size = 'M', widthSize }: ButtonProps) => (
  <SkeletonLoading type="button" size={widthSize} height={buttonSizes[size].frame.minHeight} />
);
