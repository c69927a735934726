import type { ScreenProps } from '@/framework/navigation/types';
import { SimFormChoice } from './SimFormChoice';

export const ChooseSimCardTypeOrderScreen = ({
  params,
  navigation,
}: ScreenProps<'ChooseSimCardTypeOrderScreen'>) => (
  <SimFormChoice
    first="DEFAULT"
    onChoose={(newSimSupport) => navigation.navigate('OrderSimCardScreen', { ...params, newSimSupport })}
  />
);
