import { getString } from '@/core/texts/getString';
import { makeScreenStack } from '../makeScreenStack';

export const makeErrorCard = (
  title: string,
  description: string,
  info?: string,
  key = `error_${title}`,
  action?: { title: string; action: () => void },
) =>
  makeScreenStack(
    [
      {
        blocks: [
          { type: 'error', key: `${key}_row_1`, props: { title, description, info } },
          {
            type: 'filledButtonBlock',
            key: `${key}_row_2`,
            props: { variant: 'right', secondaryTitle: action?.title, secondaryOnPress: action?.action },
          },
        ],
      },
    ],
    key,
  );

export const getGenericErrorCard = () =>
  makeErrorCard(getString('generic_error'), getString('generic_error_message'));
