import { useState } from 'react';
import { useAAL3 } from '@/access/useAAL3';
import { useGetConsent } from '@/api-client';
import { usePreference } from '@/core/preferences/usePreference';
import { getString } from '@/core/texts/getString';
import type { ContentItem, StackSlot } from '@/framework/content/types';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';

interface ConsentForm {
  checkbox: string;
  confirm: string;
  isBusy: boolean;
  /** Only called with the stronger login; who has yet to get it confirms once more afterwards. */
  onConfirm: () => void;
}

/** What giving and withdrawing consent have in common: a box to tick, and what it takes to confirm. */
export function useConsentForm({ checkbox, confirm, isBusy, onConfirm }: ConsentForm) {
  const navigation = useAppNavigation();
  const [auth] = usePreference('auth');
  const [hasAAL3, requestAAL3] = useAAL3(auth, (params) => navigation.navigate('Intro', params));
  const { isPending, refetch } = useGetConsent();
  const [isTicked, setIsTicked] = useState(false);
  const disabled = isPending || isBusy;

  const tick = () => setIsTicked((current) => !current);
  const box: StackSlot = {
    onPress: disabled ? undefined : tick,
    accessibilityRole: 'none',
    blocks: [
      {
        type: 'checkboxItem',
        key: 'consent',
        props: { description: checkbox, checked: isTicked, disabled, onPress: tick },
      },
    ],
  };
  const buttons: ContentItem[] = [
    {
      type: 'canvasButtonFixed',
      key: 'confirm',
      props: {
        type: 'primary',
        label: confirm,
        disabled: disabled || !isTicked,
        onPress: hasAAL3 ? onConfirm : requestAAL3,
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
  return { box, buttons: { blocks: buttons } satisfies StackSlot, refetch };
}
