import {
  DetailsManySupportText,
  LoadingDetailsManySupportText,
  type SupportLine,
} from './DetailsManySupportText';
import type { Alignment } from './Text';

export interface DetailsSupportTextProps extends SupportLine {
  details?: string;
  alignment?: Alignment;
}

const asList = ({ details = '', alignment, support, leftBoldText }: DetailsSupportTextProps) => ({
  details,
  alignment,
  supportList: [{ support, leftBoldText }],
});

export const DetailsSupportText = (props: DetailsSupportTextProps) => (
  <DetailsManySupportText {...asList(props)} />
);

export const LoadingDetailsSupportText = (props: DetailsSupportTextProps) => (
  <LoadingDetailsManySupportText {...asList(props)} />
);
