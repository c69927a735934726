import { View } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import { Button, type NamedButtonProps } from './Button';

/** A button as wide as the canvas. */
export const CanvasButtonFixed = (props: NamedButtonProps) => (
  <View style={{ marginTop: useKvadra().theme.spacing.S }}>
    <Button {...props} />
  </View>
);
