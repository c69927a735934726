import { View } from '../elements/View';
import { UIIcon, type UIIconName } from '../icons';
import { Image } from './Image';
import { LoadingOverlineDisplayDetailsText, OverlineDisplayDetailsText } from './OverlineDisplayDetailsText';
import { LoadingStandaloneUIIcon } from './StandaloneUIIcon';
import type { TooltipProps } from './Tooltip';

export interface DisplayItemProps {
  /** One large figure, such as the data that is left. */
  displayText: string;
  overline?: string;
  details?: string;
  icon?: UIIconName;
  /** A picture in place of the icon. */
  imageUrl?: string;
  /** Makes the item one element for screen readers. */
  accessibilityLabel?: string;
  tooltip?: TooltipProps;
  disableAnimation?: boolean;
}

const iconBox = {
  width: 40,
  height: 40,
  alignSelf: 'center',
  alignItems: 'center',
  justifyContent: 'center',
} as const;

export function DisplayItem(props: DisplayItemProps) {
  const { icon = 'RightIcon', imageUrl, accessibilityLabel, ...text } = props;
  return (
    <View
      accessible={Boolean(accessibilityLabel)}
      role={accessibilityLabel ? 'group' : undefined}
      aria-label={accessibilityLabel}
    >
      <OverlineDisplayDetailsText {...text} />
      <View style={iconBox}>
        {imageUrl ? (
          <Image
            source={{ uri: imageUrl, headers: { accept: '*/*' } }}
            imageStyle={{ width: 35, height: 35 }}
            contentFit="contain"
            placeholder={{ uiIcon: 'CameraIcon', size: 'M' }}
          />
        ) : (
          <UIIcon name={icon} size="M" />
        )}
      </View>
    </View>
  );
}

export function LoadingDisplayItem(props: DisplayItemProps) {
  const { displayText, overline, details, disableAnimation = false } = props;
  return (
    <View>
      <LoadingOverlineDisplayDetailsText
        displayText={displayText}
        overline={overline}
        details={details}
        disableAnimation={disableAnimation}
      />
      <View style={iconBox}>
        <LoadingStandaloneUIIcon size="M" disableAnimation={disableAnimation} />
      </View>
    </View>
  );
}
