import axios, { type AxiosResponse } from 'axios';
import { handleDates } from '@/core/cache/handleDates';
import type { ServiceLocator } from '@/core/locator/ServiceLocator';
import { answerFailure } from './answerFailure';
import { type ErrorTexts, makeApiError } from './makeApiError';
import { prepareRequest } from './prepareRequest';

export type InterceptorIds = [request: number, response: number];

/** During maintenance the gateway answers with an HTML page and status 200, also where a file was asked for. */
const isPage = ({ data, headers }: AxiosResponse) =>
  data instanceof Blob
    ? /html/i.test(String(headers['content-type']))
    : typeof data === 'string' && /^\s*</.test(data);

/** The services of the present login. Calls of the one before it may still be under way. */
let current: ServiceLocator | undefined;

/** Lets the calls of the app-wide HTTP client go out for this locator's customer. */
export function setApiInterceptors(locator: ServiceLocator, errorTexts?: ErrorTexts): InterceptorIds {
  const preferences = locator.getPreferencesService();
  const auth = locator.getAuthService();
  current = locator;
  /** Rejects late answers to an earlier login's calls: what follows them would happen for the next customer. */
  const refuseLate = () => {
    if (current !== locator) throw makeApiError({});
  };
  const fail = answerFailure(preferences, auth, errorTexts);
  return [
    axios.interceptors.request.use(prepareRequest(preferences, auth)),
    axios.interceptors.response.use(
      (response) => {
        refuseLate();
        if (isPage(response)) return fail({ ...response, response });
        response.data = handleDates(response.data);
        return response;
      },
      async (failure) => {
        refuseLate();
        return fail(failure);
      },
    ),
  ];
}

export function ejectApiInterceptors(request?: number, response?: number): void {
  if (request !== undefined) axios.interceptors.request.eject(request);
  if (response !== undefined) axios.interceptors.response.eject(response);
}
