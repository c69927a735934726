import { getString } from '@/core/texts/getString';
import { Button } from '@/design-system/components/Button';
import { Message } from './Message';
import { routeTitle } from './routeOptions';
import { recordOf } from './routes';
import type { AppNavigationProp } from './types';

interface NotReadyScreenProps {
  name: string;
  params?: object;
  navigation: AppNavigationProp;
}

/** Stands in for a screen that isn't built yet. */
export function NotReadyScreen({ name, params, navigation }: NotReadyScreenProps) {
  const record = recordOf(name) ?? {};
  const hasNoHeader = record.hasHeader === false || record.presentation === 'sheet';
  return (
    <Message
      icon="ClockIcon"
      title={routeTitle(record, params)}
      body={getString('empty_view_default_subtitle')}
    >
      {hasNoHeader && (
        <Button type="tertiary" label={getString('generic_close')} onPress={() => navigation.goBack()} />
      )}
    </Message>
  );
}
