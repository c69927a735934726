import { useEffect, useEffectEvent, useState } from 'react';
import { aal3, setEscalationCompleted, setNeedsNewACRValues, useACRValues } from '@/access/acrValues';
import { hasAAL3Privileges } from '@/access/useAAL3';
import { usePreference } from '@/core/preferences/usePreference';
import { isRouteName } from '@/framework/navigation/routes';
import type { ScreenProps } from '@/framework/navigation/types';
import { useMoveOn } from '@/framework/navigation/useMoveOn';
import type { Login } from './useLogin';

type Options = ScreenProps<'Intro'> & {
  login: Login;
  /** Who asks for the check, when that is somebody else than the app. */
  context?: string;
  isScopeUpdate: boolean;
};

/** The assurance levels that a step-up asks for; nothing for a plain login. Leaves the screen once they are reached. */
export function useStepUp({ params, navigation, login, context, isScopeUpdate }: Options) {
  const { isEscalation = false, nextScreen } = params;
  const [auth] = usePreference('auth');
  const acrValues = useACRValues();
  const isStepUp = isEscalation || context !== undefined || acrValues.length > 0;

  useEffect(() => {
    if (context) setNeedsNewACRValues([aal3], () => {});
  }, [context]);

  // The error of an earlier login must not show on a new check.
  const forgetErrors = useEffectEvent(login.forgetErrors);
  useEffect(() => {
    if (isEscalation || context) forgetErrors();
  }, [isEscalation, context]);

  // A check for an outside party always takes a new login, whatever level the present one has. The present login is
  // remembered from the start, since a link may set `context` while the screen is already open.
  const [formerLogin] = useState(auth?.config.stateValue);
  const isLevelAccepted = isEscalation || (context !== undefined && auth?.config.stateValue !== formerLogin);
  // A link can open this screen for somebody who is logged in and needs no more.
  const isUnnecessary = auth !== undefined && !isStepUp && !isScopeUpdate;
  useMoveOn(isUnnecessary || (isLevelAccepted && hasAAL3Privileges(auth)), () => {
    setEscalationCompleted();
    // `nextScreen` counts only after a step-up, since a link can name any screen. The cast is there because the type of
    // `replace` depends on the route's name, which is known only at run time.
    const hasSteppedUp = login.progress !== 'notStarted';
    if (hasSteppedUp && nextScreen && isRouteName(nextScreen)) navigation.replace(nextScreen as 'Inbox');
    else if (navigation.canGoBack()) navigation.goBack();
  });

  if (!isStepUp) return undefined;
  // A failed attempt empties the required values, but the next one still has to reach the level.
  return acrValues.length ? acrValues : [aal3];
}
