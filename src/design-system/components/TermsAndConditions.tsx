import { stripHTMLFromText } from '@/core/format/stripHTMLFromText';
import { Pressable } from '../elements/Pressable';
import { View } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import { BesideFirstLine } from './BesideFirstLine';
import { Checkbox, type CheckboxProps, checkedState } from './Checkbox';
import { HTMLText } from './HTMLText';
import { SkeletonLoading } from './SkeletonLoading';
import { LoadingText } from './Text';

export interface TermsAndConditionsProps extends CheckboxProps {
  /** Markup with links. */
  html: string;
  onHTMLLinkPress?: (url: string) => unknown;
}

/** A box to tick beside the terms. A press on the text doesn't tick it, since the text holds links. */
export function TermsAndConditions({ html, onHTMLLinkPress, onPress, ...box }: TermsAndConditionsProps) {
  const { spacing } = useKvadra().theme;
  return (
    <View style={{ flexDirection: 'row', paddingVertical: spacing.XS }}>
      <BesideFirstLine style={{ paddingLeft: spacing.XS, paddingRight: spacing.S }}>
        <Pressable
          role="checkbox"
          feedback="fade"
          aria-label={stripHTMLFromText(html)}
          aria-checked={checkedState(box)}
          disabled={box.disabled}
          onPress={onPress && (() => onPress())}
        >
          <Checkbox {...box} />
        </Pressable>
      </BesideFirstLine>
      <View style={{ flex: 1 }}>
        <HTMLText html={html} linkOpener={onHTMLLinkPress} />
      </View>
    </View>
  );
}

export function LoadingTermsAndConditions(_: Partial<TermsAndConditionsProps>) {
  const { spacing } = useKvadra().theme;
  return (
    <View style={{ flexDirection: 'row' }}>
      <View style={{ padding: spacing.XS, paddingRight: spacing.S }}>
        <SkeletonLoading type="rectangle" width={24} height={24} />
      </View>
      <View style={{ flex: 1, paddingVertical: spacing.XS }}>
        <LoadingText widthSize="MAX" />
      </View>
    </View>
  );
}
