import { Modal as NativeModal, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnimatedView } from '../elements/AnimatedView';
import { ScrollView } from '../elements/ScrollView';
import { View } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import { MAX_WIDTH } from '../theme/layoutWidths';
import { ModalCard, type ModalCardProps } from './ModalCard';

export interface ModalProps extends Omit<ModalCardProps, 'onClose' | 'width'> {
  visible: boolean;
  /** Asks the owner to hide the dialog, which never hides itself. */
  onDismiss?: () => void;
}

const backdrop = 'rgba(0, 0, 0, 0.5)';
const slideTime = 600;
const away = { transform: [{ translateY: '100%' as const }] };
const inPlace = { transform: [{ translateY: '0%' as const }] };

export function Modal({ visible, onDismiss, visualAsset, ...card }: ModalProps) {
  const { spacing } = useKvadra().theme;
  const { width, height } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const isLow = Math.min(width, MAX_WIDTH) > height;

  // While it fades out, a second tap must not act again.
  const closeAnd = (act?: () => void) => () => {
    if (!visible) return;
    onDismiss?.();
    act?.();
  };
  const closing = <Button extends { onPress?: () => void }>(button: Button) => ({
    ...button,
    onPress: closeAnd(button.onPress),
  });

  return (
    <NativeModal
      visible={visible}
      transparent
      statusBarTranslucent
      animationType="fade"
      presentationStyle="overFullScreen"
      supportedOrientations={['landscape', 'portrait']}
      onRequestClose={closeAnd()}
      aria-label={card.title}
    >
      <View style={{ flex: 1, backgroundColor: backdrop }}>
        <AnimatedView
          style={[{ flex: 1 }, visible ? inPlace : away]}
          animation={{ from: away, to: inPlace, ms: slideTime, easing: 'ease-out' }}
          transition={{ of: ['transform'], ms: slideTime }}
        >
          <ScrollView
            alwaysBounceVertical={false}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={{
              flexGrow: 1,
              alignItems: 'center',
              justifyContent: 'center',
              paddingTop: insets.top + spacing.XL,
              paddingBottom: insets.bottom + spacing.XL,
            }}
          >
            <ModalCard
              {...card}
              visualAsset={isLow ? undefined : visualAsset}
              primaryButton={closing(card.primaryButton)}
              tertiaryButton={card.tertiaryButton && closing(card.tertiaryButton)}
              onClose={closeAnd()}
              width={Math.min(width - insets.left - insets.right - 2 * spacing.XL, MAX_WIDTH)}
            />
          </ScrollView>
        </AnimatedView>
      </View>
    </NativeModal>
  );
}
