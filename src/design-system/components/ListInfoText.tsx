import { View } from '../elements/View';
import { InfoText, LoadingInfoText } from './InfoText';
import { ListItemLayout, type ListItemOptions, LoadingListItemLayout } from './ListItemLayout';
import { textLayoutStyles } from './textLayout';

export interface ListInfoTextProps extends ListItemOptions {
  info: string;
}

export const ListInfoText = ({ info, ...options }: ListInfoTextProps) => (
  <ListItemLayout
    {...options}
    leftTextLayout={
      <View style={textLayoutStyles.container}>
        <InfoText info={info} />
      </View>
    }
  />
);

export const LoadingListInfoText = (props: ListInfoTextProps) => (
  <LoadingListItemLayout
    {...props}
    leftTextLayout={
      <View style={textLayoutStyles.container}>
        <LoadingInfoText />
      </View>
    }
  />
);
