import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import axios, { type AxiosAdapter } from 'axios';
import type { ReactNode } from 'react';
import { queryClient } from '@/core/cache/queryClient';
import { currentLanguage$, type LanguageCode } from '@/core/texts/getString';
import { recorder } from '@/platform/recorder';
import { remoteConfigService } from '@/platform/remoteConfig';
import * as feedback from './surveys';

const told = () => recorder.get('surveys').map(({ operation, values }) => [operation, ...values]);
beforeEach(recorder.clear);

test('the service hears of screens and traits once it runs, and never of the correlation id', () => {
  feedback.setDevMode('on');
  feedback.userDidNavigateToScreen('early');
  feedback.resetCustomerFeedback();
  expect(told()).toEqual([]);

  feedback.initializeCustomerFeedback();
  feedback.initializeCustomerFeedback();
  feedback.userDidNavigateToScreen('home');
  feedback.userDidNavigateToScreen('home');
  feedback.setCustomValueForFeedback({ key: 'count', value: 0 });
  feedback.setCustomValueForFeedback({ key: 'gone', value: undefined });
  feedback.setCustomValueForFeedback({ key: 'my_QRD_Correlation', value: 'secret' });
  feedback.setCustomValueForFeedback({ key: 'count', value: 2 });
  expect(feedback.getCurrentCustomVariables()).toEqual([
    { key: 'count', value: 2 },
    { key: 'gone', value: 'none' },
  ]);

  feedback.resetCustomerFeedback();
  expect(feedback.getCurrentCustomVariables()).toEqual([]);
  expect(told()).toEqual([
    ['initialize'],
    ['enterScreen', 'home'],
    ['leaveScreen', 'home'],
    ['enterScreen', 'home'],
    ['setUserTrait', 'count', ''],
    ['setUserTrait', 'gone', ''],
    ['setUserTrait', 'count', '2'],
    ['reset'],
  ]);
});

describe('invitations to user research', () => {
  const props = (key: string) => ({
    key,
    apilink: `https://research.test/${key}`,
    texts: { title: key, description: '', button: '' },
    customerLink: 'https://research.test/join',
  });
  const signals = [
    { screen: 'internet', props: { key: 'without texts' } },
    { screen: 'elsewhere', props: props('elsewhere') },
    ...['broken', 'over', 'open', 'open too'].map((key) => ({ screen: 'internet', props: props(key) })),
  ];
  const adapter = jest.fn<ReturnType<AxiosAdapter>, Parameters<AxiosAdapter>>(async (config) => {
    if (config.url?.endsWith('broken')) throw Object.assign(new Error('refused'), { httpStatus: 404 });
    const data = { active: config.url?.includes('open') };
    return { data, status: 200, statusText: '', headers: {}, config };
  });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  );
  const render = (language: LanguageCode, text: string) => {
    currentLanguage$.set(language);
    const value = { asString: () => text, asBoolean: () => false, asNumber: () => 0 };
    jest.spyOn(remoteConfigService, 'getValue').mockReturnValue(value);
    return renderHook(() => feedback.useGetCustomerFeedbackUXSignals('internet'), { wrapper }).result;
  };
  beforeEach(() => {
    adapter.mockClear();
    axios.defaults.adapter = adapter;
  });
  afterEach(() => queryClient.clear());

  test('the first open one of the screen shows', async () => {
    const result = render('nb', JSON.stringify({ signals }));
    expect(result.current).toBeUndefined();
    await waitFor(() => expect(result.current).toEqual(props('open')));
  });

  test.each<[string, LanguageCode, string]>([
    ['in English', 'en', JSON.stringify({ signals })],
    ['without a list', 'nb', 'not JSON'],
  ])('nobody is asked %s', (_, language, text) => {
    expect(render(language, text).current).toBeUndefined();
    expect(adapter).not.toHaveBeenCalled();
  });
});
