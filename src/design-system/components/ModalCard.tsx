import { getString } from '@/core/texts/getString';
import { Pressable } from '../elements/Pressable';
import { View } from '../elements/View';
import { UIIcon, type UIIconName } from '../icons';
import type { ProductIconName, ProductIconSize } from '../product-icons';
import { type TextSize, textSizes } from '../theme/fonts';
import { useKvadra } from '../theme/KvadraProvider';
import { shadowStyle } from '../theme/shadows';
import { useFontScale } from '../theme/system';
import { Button } from './Button';
import { CircleIconFeedback, type CircleIconFeedbackProps } from './CircleIconFeedback';
import { CircleIconGraphic } from './CircleIconGraphic';
import { ContentSeparator } from './ContentSeparator';
import { Image } from './Image';
import type { PictureSource } from './pictureSource';
import { StandaloneProductIcon } from './StandaloneProductIcon';
import { Text } from './Text';

export type ModalVisualAsset =
  | { type: 'image'; imageSource: PictureSource; size?: string }
  | { type: 'productIcon'; icon: ProductIconName; size?: ProductIconSize }
  | { type: 'feedbackIcon'; status: CircleIconFeedbackProps['status'] }
  | { type: 'circleIcon'; icon: UIIconName };

interface ModalButton {
  label: string;
  onPress?: () => void;
}

export interface ModalCardProps {
  title: string;
  titleSize?: TextSize;
  description: string;
  visualAsset?: ModalVisualAsset;
  primaryButton: ModalButton;
  tertiaryButton?: ModalButton;
  onClose: () => void;
  width: number;
}

const imageSizes: Record<string, { width: number; height: number } | undefined> = {
  S: { width: 64, height: 64 },
  M: { width: 194, height: 194 },
};
const wideImageHeight = 164;
const buttonWidth = 360;

function VisualAsset({ asset, width }: { asset: ModalVisualAsset; width: number }) {
  switch (asset.type) {
    case 'image': {
      const size = imageSizes[asset.size ?? ''] ?? { width, height: wideImageHeight };
      return <Image source={asset.imageSource} imageStyle={size} />;
    }
    case 'productIcon':
      return <StandaloneProductIcon icon={asset.icon} size={asset.size} />;
    case 'feedbackIcon':
      return <CircleIconFeedback status={asset.status} size="S" />;
    case 'circleIcon':
      return <CircleIconGraphic icon={asset.icon} size="S" variant="primary" />;
    default:
      return null;
  }
}

/** Width of a title's letter against its size. */
const letterWidth = 0.63;

/** Enlarges the title by no more than what keeps its longest word in one piece. */
function titleScale(title: string, fontSize: number, width: number, fontScale: number) {
  const longestWord = Math.max(1, ...title.split(/[\s-]+/).map((word) => word.length));
  return Math.min(fontScale, width / (longestWord * letterWidth * fontSize));
}

/** What a `Modal` shows, without the window around it. */
export function ModalCard(props: ModalCardProps) {
  const { title, titleSize = 'M', description, visualAsset, primaryButton, tertiaryButton, width } = props;
  const { colors, radii, shadow, spacing } = useKvadra().theme;
  const fontScale = useFontScale();
  const { fontSize } = textSizes.display[titleSize];
  return (
    <View
      style={[
        { width, alignItems: 'center', paddingVertical: spacing.L, paddingHorizontal: spacing.M },
        { borderRadius: radii.L, backgroundColor: colors['bg-neutral-secondary'] },
        shadowStyle(shadow.notPressed.L),
      ]}
    >
      <View style={{ alignSelf: 'stretch', alignItems: 'flex-end', marginBottom: spacing.S }}>
        <Pressable feedback="fade" aria-label={getString('generic_close')} onPress={() => props.onClose()}>
          <UIIcon name="CloseIcon" size="S" />
        </Pressable>
      </View>
      <Text
        type="Display"
        size={titleSize}
        scale={titleScale(title, fontSize, width - 2 * spacing.M, fontScale)}
        alignment="center"
        accessibilityRole="header"
      >
        {title}
      </Text>
      <ContentSeparator size="S" />
      <Text alignment="center">{description}</Text>
      {visualAsset && (
        <>
          <ContentSeparator size="M" />
          <VisualAsset asset={visualAsset} width={width} />
        </>
      )}
      <View
        style={{
          width: '100%',
          maxWidth: buttonWidth,
          // Larger labels need the whole width.
          paddingHorizontal: fontScale > 1 ? 0 : spacing.XL,
          paddingTop: spacing.L,
        }}
      >
        <Button type="primary" {...primaryButton} />
      </View>
      {tertiaryButton && (
        <>
          <ContentSeparator size="S" />
          <Button type="tertiary" {...tertiaryButton} />
        </>
      )}
    </View>
  );
}
