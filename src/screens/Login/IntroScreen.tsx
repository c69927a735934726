import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { aal3, setEscalationCompleted, setNeedsNewACRValues, useACRValues } from '@/access/acrValues';
import { hasAAL3Privileges } from '@/access/useAAL3';
import { usePreference } from '@/core/preferences/usePreference';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { getTermsUrl } from '@/core/terms';
import { getTextLanguageForAPI } from '@/core/texts/getString';
import { Screen } from '@/framework/content/Screen';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import { isRouteName } from '@/framework/navigation/routes';
import type { ScreenProps } from '@/framework/navigation/types';
import { settings } from '@/platform/settings';
import {
  type IntroActions,
  type IntroMode,
  type IntroState,
  makeIntroContent,
  makeIntroFooter,
} from './makeIntroContent';
import { plainLine } from './plainLine';
import { useLogin } from './useLogin';

/** The login; for who is logged in, the step-up to assurance level 3. */
export function IntroScreen({ params, navigation }: ScreenProps<'Intro'>) {
  const { isEscalation = false, nextScreen } = params;
  const context = plainLine(params.context) || undefined;
  const [devMode] = usePreference('_devMode');
  const [auth] = usePreference('auth');
  // Without a login there is none to renew: a link that says so doesn't open the browser.
  const isScopeUpdate = params.isScopeUpdate === true && auth !== undefined;
  const [logoutState, setLogoutState] = usePreference('_lastLogoutState');
  const acrValues = useACRValues();
  const openLink = useTrustedLinkOpener();
  const login = useLogin(isScopeUpdate);
  const isStepUp = isEscalation || context !== undefined || acrValues.length > 0;

  useEffect(() => {
    if (context) setNeedsNewACRValues([aal3], () => {});
  }, [context]);

  // An earlier login's failure doesn't belong to the check that begins.
  const forgetErrors = useEffectEvent(login.forgetErrors);
  useEffect(() => {
    if (isEscalation || context) forgetErrors();
  }, [isEscalation, context]);

  // Somebody else's check is asked for anew, whatever the login held before.
  const isConfirmed =
    hasAAL3Privileges(auth) && (isEscalation || (!!context && login.progress === 'loggedIn'));
  // A link can open this screen for somebody who is logged in and needs no more.
  const isNeedless = auth !== undefined && !isStepUp && !isScopeUpdate;
  const isDone = useIsFocused() && (isConfirmed || isNeedless);
  const leave = useEffectEvent(() => {
    setEscalationCompleted();
    if (nextScreen && isRouteName(nextScreen)) navigation.replace(nextScreen as 'Inbox');
    else if (navigation.canGoBack()) navigation.goBack();
  });
  useEffect(() => {
    if (isDone) leave();
  }, [isDone]);

  const hasFailedLogout = logoutState?.ok === false && !logoutState.hasSeenWarning;
  const mode: IntroMode = isStepUp ? 'stepUp' : hasFailedLogout ? 'logOutFailed' : 'logIn';
  const { progress, error, backend, isBusy } = login;
  const state: IntroState = {
    ...{ mode, context, isBusy, error },
    isWaiting: isScopeUpdate && progress !== 'returned' && !error,
    developer: devMode ? { systemName: remoteText('RemoteConfigSystemName'), backend } : undefined,
  };

  // A failed attempt empties the required values, but the next one still has to reach the level.
  const asked = isStepUp ? (acrValues.length ? acrValues : [aal3]) : undefined;
  const actions: IntroActions = {
    logIn: () => login.logIn(false, asked),
    logInAfresh: () => login.logIn(true, asked),
    openAccount: () => openLink(`${settings.identityAccount}/overview?locale=${getTextLanguageForAPI()}`),
    openTerms: () => openLink(getTermsUrl({ termsType: 'dozeZizuvar' })),
    closeNotice: () => setLogoutState({ ok: true, hasSeenWarning: true, status: 0 }),
    changeBackend: () => navigation.push('BackendSelector'),
  };
  return (
    <Screen
      layout={isStepUp ? 'largeMargin' : 'default'}
      content={makeIntroContent(state, actions)}
      stickyFooter={makeIntroFooter(state, actions)}
    />
  );
}
