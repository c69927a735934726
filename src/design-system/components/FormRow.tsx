import type { ReactElement } from 'react';
import { Pressable } from '../elements/Pressable';
import type { PressableProps } from '../elements/press';
import { View } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import { DescriptionInfoText, LoadingDescriptionInfoText } from './DescriptionInfoText';
import { DescriptionText, LoadingDescriptionText } from './DescriptionText';

export interface FormRowTexts {
  description?: string;
  info?: string | string[];
}

interface FormRowProps extends FormRowTexts {
  /** In place of the texts. */
  text?: ReactElement;
  control: ReactElement | ((isHeld: boolean) => ReactElement);
}

const useStyles = () => ({
  row: { flexDirection: 'row', justifyContent: 'space-between' } as const,
  control: { justifyContent: 'center', paddingLeft: useKvadra().theme.spacing.S } as const,
});

/** A text with a form control at its right. The whole row is one pressable. */
export function FormRow(props: FormRowProps & Omit<PressableProps, 'style' | 'children'>) {
  const { description, info, text, control, ...pressable } = props;
  const styles = useStyles();
  const texts = info ? (
    <DescriptionInfoText description={description} info={info} />
  ) : (
    <DescriptionText description={description} />
  );
  return (
    <Pressable feedback="fade" {...pressable} style={styles.row}>
      {({ pressed }) => (
        <>
          {text ?? texts}
          <View style={styles.control}>{typeof control === 'function' ? control(pressed) : control}</View>
        </>
      )}
    </Pressable>
  );
}

export function LoadingFormRow({ info, control }: Pick<FormRowProps, 'info'> & { control: ReactElement }) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      {info ? <LoadingDescriptionInfoText info={info} /> : <LoadingDescriptionText />}
      <View style={styles.control}>{control}</View>
    </View>
  );
}
