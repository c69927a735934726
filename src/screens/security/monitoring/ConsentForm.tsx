import type { QueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { useAAL3 } from '@/access/useAAL3';
import { useGetConsent } from '@/api-client';
import { usePreference } from '@/core/preferences/usePreference';
import { getString, type TextKey } from '@/core/texts/getString';
import { makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem, StackSlot } from '@/framework/content/types';
import type { FeedbackScreenParams } from '@/framework/navigation/feedbackParams';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import { useChange } from '@/screens/shared/changing/useChange';

interface ConsentFormProps {
  description: TextKey;
  checkbox: TextKey;
  checkboxPlace: 'content' | 'footer';
  confirm: TextKey;
  /** Only called with the stronger login. A customer who has to log in for it first, confirms again afterwards. */
  send: () => Promise<unknown>;
  /** What the app itself changes once the service has accepted it. */
  followUp: (queryClient: QueryClient) => void;
  success: FeedbackScreenParams;
}

/** Gives or withdraws the consent to credit monitoring: a box to tick, then a button to confirm. */
export function ConsentForm(props: ConsentFormProps) {
  const { description, checkbox, checkboxPlace, confirm, send, followUp, success } = props;
  const navigation = useAppNavigation();
  const [auth] = usePreference('auth');
  const [hasAAL3, requestAAL3] = useAAL3(auth, (params) => navigation.navigate('Intro', params));
  const { isPending, refetch } = useGetConsent();
  const { isBusy, run } = useChange('consent to credit monitoring', ['debt-management']);
  const [isTicked, setIsTicked] = useState(false);
  const disabled = isPending || isBusy;

  // Always a function: without `onPress` the row is another element, which would be mounted anew and lose the focus.
  const tick = () => {
    if (!disabled) setIsTicked((current) => !current);
  };
  const box: StackSlot = {
    onPress: tick,
    accessibilityRole: 'none',
    blocks: [
      {
        type: 'checkboxItem',
        key: 'consent',
        props: { description: getString(checkbox), checked: isTicked, disabled, onPress: tick },
      },
    ],
  };
  const buttons: ContentItem[] = [
    {
      type: 'canvasButtonFixed',
      key: 'confirm',
      props: {
        type: 'primary',
        label: getString(confirm),
        disabled: disabled || !isTicked,
        onPress: hasAAL3 ? () => run({ send, followUp, describeSuccess: () => success }) : requestAAL3,
      },
    },
    {
      type: 'canvasButtonFixed',
      key: 'cancel',
      props: {
        type: 'tertiary',
        label: getString('generic_cancel'),
        disabled,
        onPress: () => navigation.goBack(),
      },
    },
  ];
  const isInContent = checkboxPlace === 'content';
  return (
    <Screen
      layout="default"
      refreshHandlers={[refetch]}
      content={makeScreenContent([
        { key: 'statement', data: [makeText('description', getString(description))] },
        { key: 'consent', data: isInContent ? [makeScreenStack([box], 'consent')] : [] },
      ])}
      stickyFooter={makeScreenStack([...(isInContent ? [] : [box]), { blocks: buttons }], 'consent_footer', {
        canvas: true,
      })}
    />
  );
}
