import type { BackendConfig } from '@/core/preferences/schema';
import { getString } from '@/core/texts/getString';
import { makeButton, makeGroup, makeSpinner, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import type { ContentItem, OptionalItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';

/** What the screen is for at the moment. */
export type IntroMode = 'logIn' | 'stepUp' | 'logOutFailed';

export interface IntroState {
  mode: IntroMode;
  /** The outside party that asks for the identity check; undefined when the app itself does. */
  context?: string;
  /** The login browser was opened automatically and hasn't returned yet. */
  isWaiting: boolean;
  isBusy: boolean;
  /** On a small phone the full picture would push an error out of sight. */
  isShortScreen: boolean;
  /** Why the last login failed: the identity provider's error code, or a text for the user. */
  error?: string;
  /** Only there for developers. */
  developer?: { systemName: string; backend: BackendConfig };
}

export interface IntroActions {
  logIn: () => void;
  /** Logs in with the provider's login form even if it has a session. */
  logInWithoutSSO: () => void;
  openAccount: () => void;
  openTerms: () => void;
  closeNotice: () => void;
  changeBackend: () => void;
}

function textsOf({ mode, context }: IntroState): { title: string; body: string } {
  if (mode === 'logIn') return { title: getString('intro_header'), body: getString('intro_info') };
  if (mode === 'logOutFailed')
    return { title: getString('logout_failure_screen_title'), body: getString('logout_failure_screen_info') };
  if (context)
    return {
      title: getString('auth_context_reason_title__format', { context }),
      body: getString('auth_context_reason_description__format', { context }),
    };
  return {
    title: getString('bankid_verification_screen_title'),
    body: getString('bankid_verification_screen_explanation'),
  };
}

function errorCard(error: string | undefined, logIn: () => void): OptionalItem {
  if (!error) return undefined;
  if (error === 'access_denied')
    return makeFeedbackCard(getString('aal3_user_canceled'), getString('intro_try_again'), 'info', {
      isAnswer: true,
    });
  if (error === getString('login_no_browser'))
    return makeFeedbackCard(getString('login_no_browser_title'), error, 'critical');
  const [short, long] = [getString('generic_error'), getString('generic_error_message')];
  const [title, description] = error === short || error === long ? [short, long] : [error, short];
  const action = { label: getString('generic_try_again'), action: logIn };
  return makeFeedbackCard(title, description, 'warning', { key: 'error', primaryAction: action });
}

const link = (key: string, label: string, onPress: () => void): ContentItem =>
  makeButton(key, { type: 'tertiary', size: 'S', label, onPress });

const makeFact = (key: string, textLeft: string, textRight: string): ContentItem => ({
  type: 'listTextLeftRight',
  key,
  props: { textLeft, textRight },
});

export function makeIntroContent(state: IntroState, actions: IntroActions) {
  const { mode, developer } = state;
  if (state.isWaiting) return makeScreenContent([{ data: [makeSpinner('loading', 'large')] }]);
  const { title, body } = textsOf(state);
  const facts = mode === 'logIn' ? developer : undefined;
  const data: OptionalItem[] = [
    mode === 'logOutFailed'
      ? { type: 'circleIconFeedback', key: 'icon_feedback', props: { status: 'warning', size: 'S' } }
      : {
          type: 'standaloneProductIcon',
          key: 'icon',
          props: {
            icon: mode === 'logIn' ? 'DozeZizuvarIcon' : 'MarskoIcon',
            align: 'center',
            size: state.isShortScreen ? 'L' : 'XXL',
          },
        },
    { type: 'onboardingTitleText', key: 'intro_header', props: { title, alignment: 'center' } },
    makeText('intro_body', body, 'center'),
    mode === 'logOutFailed' && link('close_logout_failure', getString('generic_close'), actions.closeNotice),
    mode === 'logIn' && link('terms', getString('intro_read_terms'), actions.openTerms),
    errorCard(state.error, actions.logIn),
    facts && makeFact('config', 'Config', facts.systemName),
    facts && makeFact('backend', getString('intro_environemnt'), facts.backend.name),
  ];
  return makeScreenContent([{ data }]);
}

function buttonLabel({ mode, isBusy }: IntroState): string {
  if (mode === 'stepUp') return getString('bankid_verification_screen_cta_button');
  if (mode === 'logOutFailed') return getString('manage_veltrumID_settings_card_title');
  return getString(isBusy ? 'intro_logging_in' : 'intro_log_in');
}

const isProduction = (name: string) => name.toLowerCase().includes('prod');

export function makeIntroFooter(state: IntroState, actions: IntroActions): ContentItem {
  const { mode, developer, isBusy } = state;
  const [onPress, onLongPress] =
    mode === 'logOutFailed'
      ? [actions.openAccount, actions.openAccount]
      : [actions.logIn, actions.logInWithoutSSO];
  const button = makeButton('login_button', {
    label: buttonLabel(state),
    disabled: isBusy,
    onPress,
    onLongPress,
  });
  if (!developer) return button;
  // The remote configuration is chosen at the start, so it can't follow the backend.
  const needsRestart = isProduction(developer.systemName) !== isProduction(developer.backend.name);
  const notice: ContentItem = {
    type: 'titleTagline',
    key: 'dev_restart_info',
    props: {
      title: 'Restart required',
      tagline: 'Changing the environment requires force quitting Ruza Veltrum',
      isInteractive: false,
    },
  };
  const change = mode === 'logIn' && link('backend_change', 'Change environment', actions.changeBackend);
  return makeGroup('dev_restart_info_card', [needsRestart ? notice : button, change]);
}
