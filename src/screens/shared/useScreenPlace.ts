import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { requiredACRValues$ } from '@/access/acrValues';
import { useSnackService } from '@/core/locator/ServiceLocatorContext';
import { pageName } from '@/framework/navigation/pageName';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';

type Place = 'in view' | 'beneath a login' | 'beneath another screen' | 'closed';

/**
 * Where the screen is by the time an answer comes, since the user may have gone on. That decides what becomes of it:
 *
 * | The screen is          | A success                   | A failure          | A payment page |
 * | ---------------------- | --------------------------- | ------------------ | -------------- |
 * | in view                | shows                       | shows              | opens          |
 * | beneath a login        | shows after the login       | the same           | stays closed   |
 * | beneath another screen | shows when the user is back | is told in a snack | stays closed   |
 * | closed                 | is told in a snack          | is told in a snack | stays closed   |
 */
export function useScreenPlace() {
  const navigation = useAppNavigation();
  const route = useRoute();
  const snackService = useSnackService();
  const isClosed = useRef(false);
  useEffect(() => {
    isClosed.current = false;
    return () => {
      isClosed.current = true;
    };
  }, []);
  const findPlace = (): Place => {
    if (isClosed.current) return 'closed';
    if (navigation.isFocused()) return 'in view';
    return requiredACRValues$.get().length > 0 ? 'beneath a login' : 'beneath another screen';
  };
  return {
    findPlace,
    /** Shows a snack, which also names the screen, unless that is in view. */
    tellElsewhere: (...lines: (string | undefined)[]) => {
      if (findPlace() !== 'in view')
        snackService.showSnack([pageName(route), ...lines].filter((line): line is string => !!line));
    },
  };
}
