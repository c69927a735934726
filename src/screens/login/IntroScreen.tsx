import { useWindowDimensions } from 'react-native';
import { getNeedsScopeUpdate } from '@/access/scopes';
import { usePreference } from '@/core/preferences/usePreference';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { getTermsUrl } from '@/core/terms';
import { getTextLanguageForAPI } from '@/core/texts/getString';
import { Screen } from '@/framework/content/Screen';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { settings } from '@/platform/settings';
import { type IntroActions, type IntroState, makeIntroContent, makeIntroFooter } from './makeIntroContent';
import { plainLine } from './plainLine';
import { useLogin } from './useLogin';
import { useStepUp } from './useStepUp';

const shortScreenHeight = 720;

/** The login; for users who are logged in, the step-up to assurance level 3. */
export function IntroScreen({ params, navigation }: ScreenProps<'Intro'>) {
  const [devMode] = usePreference('_devMode');
  const [auth] = usePreference('auth');
  const [logoutState, setLogoutState] = usePreference('_lastLogoutState');
  const openLink = useTrustedLinkOpener();
  const { height } = useWindowDimensions();
  const context = plainLine(params.context) || undefined;
  const [scopesInfo] = usePreference('authScopesInfo');
  // Links can set the parameter, too: the browser may open by itself only when the login really has to be renewed.
  const isScopeUpdate =
    params.isScopeUpdate === true && auth !== undefined && getNeedsScopeUpdate(scopesInfo);
  const login = useLogin(isScopeUpdate);
  const acrValues = useStepUp({ params, navigation, login, context, isScopeUpdate });

  const { backend, progress, error, isBusy } = login;
  const hasFailedLogout = logoutState?.ok === false && !logoutState.hasSeenWarning;
  const state: IntroState = {
    mode: acrValues ? 'stepUp' : hasFailedLogout ? 'logOutFailed' : 'logIn',
    context,
    isWaiting: isScopeUpdate && progress !== 'returned' && !error,
    isBusy,
    isShortScreen: height < shortScreenHeight,
    error,
    developer: devMode ? { systemName: remoteText('RemoteConfigSystemName'), backend } : undefined,
  };
  const actions: IntroActions = {
    logIn: () => login.logIn({ acrValues }),
    logInWithoutSSO: () => login.logIn({ acrValues, skipSSO: true }),
    openAccount: () => openLink(`${settings.identityAccount}/overview?locale=${getTextLanguageForAPI()}`),
    openTerms: () => openLink(getTermsUrl({ termsType: 'dozeZizuvar' })),
    closeNotice: () => setLogoutState({ ok: true, hasSeenWarning: true, status: 0 }),
    changeBackend: () => navigation.push('BackendSelector'),
  };
  return (
    <Screen
      layout={acrValues ? 'largeMargin' : 'default'}
      content={makeIntroContent(state, actions)}
      stickyFooter={makeIntroFooter(state, actions)}
    />
  );
}
