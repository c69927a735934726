import { View } from '../elements/View';
import { withKeys } from '../elements/withKeys';
import { type Alignment, LoadingText, Text } from './Text';
import { alignContent, lines, textLayoutStyles } from './textLayout';

export interface SupportLine {
  support?: string;
  /** Stands before the support text. */
  leftBoldText?: string;
}

export interface DetailsManySupportTextProps {
  details?: string;
  alignment?: Alignment;
  supportList: SupportLine[];
}

const boxStyle = (alignment?: Alignment) => [
  textLayoutStyles.verticalContainer,
  { justifyContent: alignContent(alignment) },
];

/** "right" moves the whole box, in which the first line still starts at the left. Only "center" applies to that line. */
const alignDetails = (alignment?: Alignment) => (alignment === 'center' ? alignment : undefined);

export function DetailsManySupportText(props: DetailsManySupportTextProps) {
  const { details, alignment, supportList } = props;
  return (
    <View style={boxStyle(alignment)}>
      <View style={{ flexShrink: 1 }}>
        {details !== undefined && (
          <Text {...lines.details} alignment={alignDetails(alignment)}>
            {details}
          </Text>
        )}
        {withKeys(supportList).map(({ key, item: { support, leftBoldText } }) => (
          <View key={key} style={boxStyle(alignment)}>
            {leftBoldText ? (
              <Text {...lines.supportBold} alignment={alignment}>
                {`${leftBoldText} `}
              </Text>
            ) : null}
            <Text {...lines.support} alignment={alignment}>
              {support}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

export function LoadingDetailsManySupportText(props: DetailsManySupportTextProps) {
  const { details, alignment, supportList } = props;
  return (
    <View style={boxStyle(alignment)}>
      <View>
        {details !== undefined && <LoadingText {...lines.details} alignment={alignDetails(alignment)} />}
        {withKeys(supportList).map(({ key, item: { leftBoldText } }) => (
          <View key={key} style={boxStyle(alignment)}>
            {leftBoldText ? <LoadingText {...lines.supportBold} widthSize="S" /> : null}
            <LoadingText {...lines.support} widthSize="S" />
          </View>
        ))}
      </View>
    </View>
  );
}
