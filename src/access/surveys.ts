import * as z from 'zod/mini';
import { customInstance } from '@/api-client/request/customInstance';
import { useReads } from '@/api-client/scheme/useRead';
import { atLoginEnd } from '@/core/atLoginEnd';
import { decode, validArray } from '@/core/decoders';
import { toString as textOf } from '@/core/format/text';
import { remoteJson } from '@/core/remote-config/remoteConfig';
import { getTextLanguageForAPI } from '@/core/texts/getString';
import { surveys } from '@/platform/surveys';
import { omitUndefined } from './analytics/omitUndefined';

let isInitialized = false;
let currentScreen: string | undefined;
const traits = new Map<string, unknown>();

export function initializeCustomerFeedback(): void {
  if (isInitialized) return;
  surveys.initialize();
  isInitialized = true;
}

/** Tells the survey service something about the user; surveys are aimed by such traits. */
export function setCustomValueForFeedback({ key, value }: { key: string; value: unknown }): void {
  if (!isInitialized || key.toLowerCase().includes('qrd_correlation')) return;
  traits.set(key, value);
  surveys.setUserTrait(key, textOf(value) ?? '');
}

export const setDevMode = (value: 'on' | 'off') => setCustomValueForFeedback({ key: 'dev_mode', value });

/** The traits set since the login. */
export const getCurrentCustomVariables = () =>
  Array.from(traits, ([key, value]) => ({ key, value: value ?? 'none' }));

export function userDidNavigateToScreen(screenName: string): void {
  if (!isInitialized) return;
  if (currentScreen) surveys.leaveScreen(currentScreen);
  surveys.enterScreen(screenName);
  currentScreen = screenName;
}

export const sendSurveyEvent = (name: string, properties: Record<string, string | undefined>) =>
  surveys.invokeEvent(name, omitUndefined(properties));

export function resetCustomerFeedback(): void {
  traits.clear();
  if (isInitialized) surveys.reset();
}
atLoginEnd(resetCustomerFeedback);

const uxSignalProps = z.looseObject({
  key: z.string(),
  /** Address that tells whether the study still takes participants. */
  apilink: z.string(),
  texts: z.object({ title: z.string(), description: z.string(), button: z.string() }),
  customerLink: z.string(),
});
export type UXSignalProps = z.infer<typeof uxSignalProps>;
const uxSignals = z.object({ signals: validArray(z.object({ screen: z.string(), props: uxSignalProps })) });

/** An invitation to take part in user research that belongs on the screen. There are only Norwegian ones. */
export function useGetCustomerFeedbackUXSignals(screenName: string): UXSignalProps | undefined {
  const { signals = [] } = decode(uxSignals, remoteJson('UXSignals')) ?? {};
  const offered =
    getTextLanguageForAPI() === 'NO' ? signals.filter(({ screen }) => screen === screenName) : [];
  const statuses = useReads(
    offered.map(({ props }) => ({
      queryKey: ['ux-signals', props.key],
      queryFn: async () => {
        const status = await customInstance<{ active?: boolean }>({ url: props.apilink, method: 'GET' });
        return { props, ...status };
      },
    })),
  );
  return statuses.find(({ data }) => data?.active === true)?.data?.props;
}
