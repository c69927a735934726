import type { ErrorInfo } from '@/core/errors';
import { createErrorDetailsTextPretty, createSharableText } from './errorDetailsText';

const titlesOf = (info: ErrorInfo) =>
  createErrorDetailsTextPretty(info, new Date(0), [{ name: 'Inbox' }]).map(({ title }) => title);
const request = { method: 'GET', url: '/invoices/v1/', headers: { accept: 'json' } };

test.each<[string, Omit<ErrorInfo, 'description'>, string[]]>([
  ['a text alone', {}, ['General', 'Context', 'Navigation']],
  [
    'the service’s own error',
    { errorMessage: 'Bad', apiError: { ...request, response: { errorCode: 77 } } },
    [
      'Error Code: 77',
      'General',
      'Backend response',
      'Context',
      'Error message',
      'HTTP request',
      'HTTP headers',
      'Navigation',
    ],
  ],
  [
    'a page in place of an answer',
    { apiError: { ...request, responseText: '<html>' } },
    ['General', 'Backend responst', 'Context', 'HTTP request', 'HTTP headers', 'Navigation'],
  ],
])('what is told of %s', (_, info, titles) => {
  expect(titlesOf({ description: 'Refused', ...info })).toEqual(titles);
});

test('the text to share holds neither tokens nor codes', () => {
  const token = `c${'x1-_'.repeat(12)}:APA91`;
  const sections = createErrorDetailsTextPretty(
    {
      description: '',
      apiError: { ...request, url: `/app-push-subscription/v1/${token}?access_token=abc&size=3` },
    },
    new Date(0),
    [{ name: 'Overview' }, { name: 'Verify', params: { prefilledCode: '123456', msisdn: '42130755' } }],
  );
  const text = createSharableText(sections.filter(({ title }) => /URL|request|Nav/.test(title)));
  expect(text).toBe(`HTTP request
------------------
Method: GET
URL: /app-push-subscription/v1/***?access_token="***"&size=3
Status: undefined

Navigation
------------------
Overview: undefined
Verify: {"prefilledCode":"***","msisdn":"42130755"}`);
});
