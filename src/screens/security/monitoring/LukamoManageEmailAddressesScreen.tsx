import { useState } from 'react';
import { deleteAsset, useGetAssets, useGetFeatures } from '@/api-client';
import type { MonitoredAsset, MonitoringFeature } from '@/api-client/services/ru-ruriv/types';
import { getString } from '@/core/texts/getString';
import { makeSpinner, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { showDialog } from '@/platform/dialog';
import type { Refusal } from '@/screens/shared/changing/sendNow';
import { useSendAndMoveOn } from '@/screens/shared/changing/useSendAndMoveOn';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { useReadErrorCard } from '@/screens/shared/reading/useReadErrorCard';
import { useRefreshOnFocus } from '@/screens/shared/reading/useRefreshOnFocus';
import { getAssetTypeText } from './assetTypes';
import { updateAddressesOptimistically } from './updateMonitoringOptimistically';

const findLimit = (features: MonitoringFeature[]): number =>
  features.find(({ name, items }) => name === 'ASSETS' && items?.includes('EMAIL'))?.maxQuantity ?? 0;

function makeAddressCard(
  { id, type, text, verified }: MonitoredAsset,
  index: number,
  { isBusy, onRemove }: { isBusy: boolean; onRemove: (id: string) => void },
): ContentItem {
  const key = id ?? `address_${index}`;
  return makeScreenStack(
    [
      {
        onPress: id ? () => onRemove(id) : undefined,
        accessibilityHint: getString('generic_remove'),
        accessibilityState: { disabled: isBusy },
        blocks: [
          {
            type: 'titleTagline',
            key: `${key}_address`,
            props: {
              title: getAssetTypeText(type) ?? '',
              tagline: text,
              isInteractive: true,
              interactiveIcon: 'TrashcanIcon',
            },
          },
          !verified && {
            type: 'statusTag',
            key: `${key}_status`,
            props: {
              label: getString('lukamo_verify_email'),
              status: 'warning',
              size: 'S',
              showIcon: true,
            },
          },
        ],
      },
      {
        blocks: [
          !verified && {
            type: 'titleDescription',
            key: `${key}_verify`,
            props: {
              title: getString('lukamo_manage_email_address_verify_email_title'),
              description: getString('lukamo_manage_email_address_verify_email_description'),
              isInteractive: false,
            },
          },
        ],
      },
    ],
    key,
  );
}

/** Lists the addresses that are monitored for leaks, and lets the customer remove them. */
export function LukamoManageEmailAddressesScreen({
  navigation,
}: Pick<ScreenProps<'LukamoManageEmailAddressesScreen'>, 'navigation'>) {
  // The customer verifies an address in their mail, maybe on another device, and may be back within seconds.
  const addresses = useGetAssets({ query: { staleTime: 0 } });
  useRefreshOnFocus(addresses.refetch);
  const features = useGetFeatures();
  const makeErrorCard = useReadErrorCard();
  const title = getString('lukamo_remove_email_confirmed_title');
  const { isBusy, run } = useSendAndMoveOn('monitored addresses', ['ru-ruriv'], {
    moveOn: () =>
      navigation.navigate('FeedbackScreen', {
        status: 'success',
        title,
        screenTitle: getString('lukamo_remove_email_confirmed_screen_title'),
        description: getString('lukamo_remove_email_confirmed_description'),
        primaryButtonLabel: getString('generic_close'),
        nextScreen: 'LukamoManageEmailAddressesScreen',
      }),
    describe: () => [title],
  });
  const [refusal, setRefusal] = useState<Refusal>();
  const listed = addresses.data ?? [];
  const limit = features.data && findLimit(features.data);

  const remove = (id: string) => {
    setRefusal(undefined);
    run({
      send: () => deleteAsset(id),
      followUp: (queryClient) =>
        updateAddressesOptimistically(queryClient, (monitored) =>
          monitored.filter((address) => address.id !== id),
        ),
      onFailure: setRefusal,
    });
  };
  const confirm = (id: string) => {
    // Ignored here, not disabled: cards without `onPress` are other elements, which would be mounted anew and lose the
    // focus.
    if (isBusy) return;
    showDialog(getString('lukamo_remove_email_title'), getString('lukamo_remove_email_description'), [
      { text: getString('generic_cancel'), style: 'cancel' },
      { text: getString('lukamo_remove_email_confirm'), style: 'destructive', onPress: () => remove(id) },
    ]);
  };

  const makeCount = (): ContentItem[] => {
    const title = `${listed.length}/${limit} ${getString('lukamo_monitored_email_addresses_count')}`;
    const count: ContentItem = { type: 'subtitleText', key: 'count', props: { title } };
    if (listed.length && limit !== undefined) return [count];
    return makeMissingContent([addresses, features], { none: () => count, makeErrorCard });
  };
  return (
    <Screen
      layout="default"
      refreshHandlers={[addresses.refetch, features.refetch]}
      content={makeScreenContent([
        {
          key: 'about',
          data: [
            limit !== undefined &&
              makeText(
                'description',
                getString('lukamo_manage_email_addresses_description__format', { number: limit }),
              ),
          ],
        },
        {
          title: getString('lukamo_monitored_email_addresses'),
          data: [
            ...makeCount(),
            ...listed.map((address, index) => makeAddressCard(address, index, { isBusy, onRemove: confirm })),
            isBusy && makeSpinner('removing'),
            {
              type: 'canvasButtonDynamic',
              key: 'add_email',
              props: {
                type: 'secondary',
                alignment: 'left',
                label: getString('nuvelId_add_email'),
                disabled: isBusy,
                onPress: () => navigation.navigate('LukamoAddMonitoredEmailScreen'),
              },
            },
          ],
        },
        { key: 'refusal', data: [refusal && makeErrorCard(refusal.error, undefined, refusal)] },
      ])}
    />
  );
}
