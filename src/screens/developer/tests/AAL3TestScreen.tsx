import { aal3, setNeedsNewACRValues } from '@/access/acrValues';
import { textClaim } from '@/access/jwt';
import { activateSimCard, useGetMobileSubscriptions } from '@/api-client';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { usePreference } from '@/core/preferences/usePreference';
import { makeButton, makeSpinner, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem, OptionalItem } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { useSend } from '@/screens/shared/changing/useSend';

/** Two ways to a stronger login: asked for by the app, and by the service. */
export function AAL3TestScreen({ navigation }: Pick<ScreenProps<'AAL3TestScreen'>, 'navigation'>) {
  const [auth] = usePreference('auth');
  const { data } = useGetMobileSubscriptions();
  const { run } = useSend('test', []);
  const msisdn = data?.find((subscription) => subscription.msisdn)?.msisdn;

  const escalate = () =>
    setNeedsNewACRValues([aal3], () =>
      navigation.navigate('Intro', { isEscalation: true, isScopeUpdate: false }),
    );
  const askService = (number: string) =>
    run({
      send: () =>
        activateSimCard(getPrefixForMsisdn(number), { iccId: '12345678910112', msisdnForSimCard: number }),
      onFailure: () => undefined,
    });

  const button = (key: string, label: string, onPress: () => void): ContentItem =>
    makeButton(key, { label, onPress });
  const level = textClaim(auth?.accessToken, 'acr');
  const content: OptionalItem[] = auth
    ? [
        button('escalate', 'Directly Escalate to AAL3', escalate),
        msisdn && button('refused', 'Test AAL3 error from 401 error code', () => askService(msisdn)),
        level && makeText('level', level),
      ]
    : [makeSpinner('loading', 'large')];
  return <Screen layout="default" content={makeScreenContent([{ data: content }])} />;
}
