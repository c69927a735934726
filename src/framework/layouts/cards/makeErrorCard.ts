import { getString } from '@/core/texts/getString';
import { makeCard } from '../../content/commonItems';

interface ErrorCard {
  info?: string;
  key?: string;
  action?: { title: string; action: () => void };
}

export const makeErrorCard = (
  title: string,
  description: string,
  { info, key = `error_${title}`, action }: ErrorCard = {},
) =>
  makeCard(key, [
    { type: 'error', key: `${key}_row_1`, props: { title, description, info } },
    {
      type: 'filledButtonBlock',
      key: `${key}_row_2`,
      props: { variant: 'right', secondaryTitle: action?.title, secondaryOnPress: action?.action },
    },
  ]);

export const getGenericErrorCard = () =>
  makeErrorCard(getString('generic_error'), getString('generic_error_message'));
