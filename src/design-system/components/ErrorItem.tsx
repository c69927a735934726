import { Alert } from '../elements/Alert';
import { type Elements, View } from '../elements/View';
import { UIIcon } from '../icons';
import { useKvadra } from '../theme/KvadraProvider';
import { BesideFirstLine } from './BesideFirstLine';
import { SkeletonLoading } from './SkeletonLoading';
import { LoadingTitleDescriptionInfoText, TitleDescriptionInfoText } from './TitleDescriptionInfoText';
import { LoadingTitleDescriptionText, TitleDescriptionText } from './TitleDescriptionText';
import { lines } from './textLayout';

export interface ErrorItemProps {
  title?: string;
  description?: string;
  info?: string;
  disableAnimation?: boolean;
}

function Row({ icon, children }: { icon: Elements; children: Elements }) {
  const { spacing } = useKvadra().theme;
  return (
    <View style={{ flexDirection: 'row' }}>
      <BesideFirstLine line={lines.title} style={{ marginRight: spacing.S }}>
        {icon}
      </BesideFirstLine>
      {children}
    </View>
  );
}

export const ErrorItem = ({ title, description, info }: ErrorItemProps) => (
  <Alert says={[title, description, info]}>
    <Row icon={<UIIcon name="CriticalOutlineIcon" size="M" />}>
      {info ? (
        <TitleDescriptionInfoText title={title} description={description} info={info} />
      ) : (
        <TitleDescriptionText title={title} description={description} />
      )}
    </Row>
  </Alert>
);

export const LoadingErrorItem = (props: ErrorItemProps) => (
  <Row icon={<SkeletonLoading type="circle" size="2XS" disableAnimation={props.disableAnimation} />}>
    {props.info ? <LoadingTitleDescriptionInfoText {...props} /> : <LoadingTitleDescriptionText {...props} />}
  </Row>
);
