import { type Elements, View } from '../elements/View';
import { LoadingButton } from './Button';
import { ButtonSkeleton, type ButtonSkeletonProps } from './ButtonSkeleton';
import { useNameInCard } from './CardTitle';

export interface AccordionProps extends ButtonSkeletonProps {
  title: string;
  collapsed: boolean;
}

const AtEnd = ({ children }: { children: Elements }) => (
  <View style={{ flexDirection: 'row', justifyContent: 'flex-end' }}>{children}</View>
);

/** Only the toggle. The owner of `collapsed` shows and hides the content. */
export const Accordion = ({ title, collapsed, ...button }: AccordionProps) => (
  <AtEnd>
    <ButtonSkeleton
      label={title}
      accessibilityLabel={useNameInCard(title)}
      icon={collapsed ? 'ChevronDownIcon' : 'ChevronUpIcon'}
      type="tertiary"
      size="S"
      aria-expanded={!collapsed}
      {...button}
    />
  </AtEnd>
);

export const LoadingAccordion = (_: Partial<AccordionProps>) => (
  <AtEnd>
    <LoadingButton size="S" />
  </AtEnd>
);
