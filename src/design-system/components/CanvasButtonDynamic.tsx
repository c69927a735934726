import { View } from '../elements/View';
import { Button, LoadingButton, type NamedButtonProps } from './Button';
import type { Alignment } from './Text';
import { alignContent } from './textLayout';

export interface CanvasButtonDynamicProps extends NamedButtonProps {
  alignment?: Alignment;
}

const row = (alignment: Alignment = 'left') =>
  ({ flexDirection: 'row', justifyContent: alignContent(alignment) }) as const;

/** A button as wide as its content. */
export const CanvasButtonDynamic = ({ alignment, ...props }: CanvasButtonDynamicProps) => (
  <View style={row(alignment)}>
    <Button {...props} size={props.size ?? 'XS'} />
  </View>
);

export const LoadingCanvasButtonDynamic = ({ alignment, ...props }: CanvasButtonDynamicProps) => (
  <View style={row(alignment)}>
    <LoadingButton {...props} size={props.size ?? 'XS'} />
  </View>
);
