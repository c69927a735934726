import { UnexpectedAnswer } from '@/api-client/scheme/requestFunction';
import { NativeError } from '@/platform/types';
import { getErrorDescription, makeErrorInfo, toError } from './errors';

const generic = 'Oops, something went wrong!';
const call = { method: 'GET', url: '/', headers: {} };

test.each<[string, unknown, string]>([
  ['a text', 'No coverage', 'No coverage'],
  ['an empty text', '', ''],
  [
    'the operator’s text before the service’s',
    { apiErrorInfo: { ...call, friendlyMessage: 'Wait a bit', response: { description: 'E42' } } },
    'Wait a bit',
  ],
  ['the service’s text', { apiErrorInfo: { ...call, response: { description: 'E42' } } }, 'E42'],
  [
    'no text of the record itself',
    { description: 'x', message: 'x', apiErrorInfo: { ...call, response: {} } },
    generic,
  ],
  ['an exception', new Error('Timed out'), 'Timed out'],
  ['an exception without a message', new Error(''), generic],
  ['an answer of the wrong shape', new UnexpectedAnswer('getX should have answered with a list'), generic],
  ['a programming error', new TypeError('Cannot read properties of undefined'), generic],
  ['a failure of the phone', new NativeError('7'), generic],
  ['a body that is no record', { apiErrorInfo: { ...call, response: '<html>' } }, generic],
  ['a number', 5, generic],
  ['nothing', undefined, generic],
])('describes %s', (_, error, expected) => {
  expect(getErrorDescription(error)).toBe(expected);
});

test('toError keeps an exception and wraps anything else', () => {
  const error = new Error('x');
  expect(toError(error)).toBe(error);
  expect(toError('x').message).toBe('Non-Error exception: x');
  expect(toError(Object.create(null))).toBeInstanceOf(Error);
});

test('makeErrorInfo gathers what the error details show', () => {
  expect(makeErrorInfo()).toEqual({ description: generic });
  expect(makeErrorInfo('', { message: 'm', apiErrorInfo: call })).toEqual({
    description: '',
    errorMessage: 'm',
    apiError: call,
  });
});
