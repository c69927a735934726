import type { ScreenProps } from '@/framework/navigation/types';
import { SimFormChoice } from '../change/SimFormChoice';
import { useSupportsEsim } from '../model/simCards/useSupportsEsim';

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
