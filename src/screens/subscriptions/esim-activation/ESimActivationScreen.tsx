import { useGetESimActivationInfo1 } from '@/api-client';
import { captureException } from '@/core/captureException';
import { getString } from '@/core/texts/getString';
import { makeButton, makeGroup, makeSpinner, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { OptionalItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import type { ScreenProps } from '@/framework/navigation/types';
import { useChange } from '@/screens/shared/changing/useChange';
import { failureOf } from '@/screens/shared/reading/failureOf';
import { invalidatedBySubscriptionChange } from '../model/invalidatedBySubscriptionChange';
import { installEsim } from '../model/sim-cards/installEsim';
import { useCodePictureStyle } from '../model/sim-cards/useCodePictureStyle';
import { useRefetchAfterScan } from '../model/sim-cards/useRefetchAfterScan';

const looks = {
  download: {
    icon: 'DownloadTrayIcon',
    title: 'esim_activate_on_device_title',
    description: 'esim_activate_on_device_body',
    field: 'activationCode',
  },
  qr: {
    icon: 'QrIcon',
    title: 'esim_activate_on_other_device_title',
    description: 'esim_activate_on_other_device',
    field: 'qrCodeBytes',
  },
} as const;

/** Installs an eSIM on this phone, or shows the code that another phone scans. */
export function ESimActivationScreen({
  params: { iccId, msisdn, type },
}: Pick<ScreenProps<'ESimActivationScreen'>, 'params'>) {
  // Not cached after the screen closes: anybody with the code can take the eSIM.
  const { data, error, isFetching, refetch } = useGetESimActivationInfo1(msisdn, iccId, {
    query: { retry: 2, gcTime: 0 },
  });
  const { isBusy, run } = useChange(`installation of eSIM ${iccId}`, invalidatedBySubscriptionChange);
  useRefetchAfterScan();
  const imageStyle = useCodePictureStyle();
  const look = looks[type];
  const code = data?.[look.field];

  const install = (activationCode: string) =>
    run({
      send: () => installEsim(activationCode),
      describeSuccess: () => ({ description: getString('generic_order_completed'), nextScreen: 'pop' }),
      describeFailure: (failure) => {
        captureException(failure);
        return { description: getString('esim_activate_screen_generic_fallback_error') };
      },
    });

  const makeStatus = (): OptionalItem => {
    if (isBusy || (!code && isFetching)) return makeSpinner('loading_indicator');
    if (code) return undefined;
    return makeFeedbackCard(
      getString('generic_error'),
      failureOf(error).description ?? getString('generic_please_try_again_later'),
      'critical',
      {
        key: 'error_card',
        primaryAction: { label: getString('generic_try_again'), action: () => void refetch() },
      },
    );
  };
  return (
    <Screen
      layout="largeMargin"
      content={makeScreenContent([
        {
          key: 'hero',
          data: [
            {
              type: 'circleIconGraphic',
              key: 'icon_header',
              props: { icon: look.icon, size: 'S', variant: 'primary' },
            },
            {
              type: 'titleTextLarge',
              key: 'section_header',
              props: { title: getString(look.title), alignment: 'center' },
            },
            makeText('description', getString(look.description), 'center'),
            type === 'qr' &&
              code && {
                type: 'image',
                key: 'qr_code',
                props: { source: { uri: `data:image/png;base64,${code}` }, imageStyle },
              },
            makeStatus(),
          ],
        },
      ])}
      stickyFooter={
        type === 'download' && code
          ? makeGroup('esim_download_button', [
              makeButton('download_button', {
                label: getString('generic_download'),
                disabled: isBusy,
                onPress: () => install(code),
              }),
            ])
          : undefined
      }
    />
  );
}
