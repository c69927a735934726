import { getString } from '@/core/texts/getString';
import { makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import { useBarringForm } from './useBarringForm';

export function BlockSimCardScreen({
  params: { simMsisdn, codeInit },
}: Pick<ScreenProps<'BlockSimCardScreen'>, 'params'>) {
  const { field, button } = useBarringForm('block', simMsisdn, codeInit);
  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        {
          key: 'blockSimCardScreen',
          data: [makeText('blockSimDescription', getString('sim_block_instructions')), field, button],
        },
      ])}
    />
  );
}
