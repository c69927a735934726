import type { ScreenProps } from '@/framework/navigation/types';
import { useSupportsEsim } from '../model/sim-cards/useSupportsEsim';
import { SimFormChoice } from '../order/SimFormChoice';

export function ChooseSimCardTypeReplaceScreen({
  params: { msisdn = '', simMsisdn },
  navigation,
}: ScreenProps<'ChooseSimCardTypeReplace'>) {
  const isEsimUnsupported = useSupportsEsim() === false;
  return (
    <SimFormChoice
      first="ESIM"
      isEsimUnsupported={isEsimUnsupported}
      onChoose={(newSimSupport) =>
        navigation.navigate('ReplaceSimCardScreen', { msisdn: simMsisdn || msisdn, newSimSupport })
      }
    />
  );
}
