import axios, { type AxiosResponse } from 'axios';
import { captureException } from '@/core/captureException';
import { parseJson } from '@/core/decoders';
import type { AuthService } from '@/core/locator/AuthService';
import type { PreferencesService } from '@/core/preferences/PreferencesService';
import { remoteNumber } from '@/core/remote-config/remoteConfig';
import { navigateFromRef, navigationRef } from '@/framework/navigation/navigationRef';
import { aal3, requiredACRValues$, setNeedsNewACRValues } from './acrValues';
import { type CallFailure, type ErrorTexts, errorBody, makeApiError } from './makeApiError';
import { hasAAL3Privileges } from './useAAL3';

type Reason = 'refresh' | 'stepUp';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** Why the call was sent again. Each reason counts once, so that a failing call isn't repeated for ever. */
    repeatedFor?: Reason[];
  }
}

/** Codes of a token that the service no longer takes, though it hasn't expired. */
const staleTokenCodes = [40105, 40106];

const readText = (blob: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsText(blob);
  });

/** A call for a file gets its error as a file, too. On a phone only the answer's header tells its type. */
async function readErrorFile({ response }: CallFailure) {
  const body = response?.data;
  if (!response || !(body instanceof Blob)) return;
  if (!/json/i.test(body.type || String(response.headers?.['content-type']))) return;
  const text = await readText(body).catch(() => undefined);
  const error = parseJson(text);
  if (error === undefined) captureException(new Error('JSON parse error'));
  else response.data = error;
}

/** Opens the login for assurance level 3; settles when it has ended, one way or the other. */
const stepUp = () =>
  new Promise<void>((resolve) => {
    const unsubscribe = requiredACRValues$.subscribe((values) => {
      if (values.length > 0) return;
      unsubscribe();
      resolve();
    });
    setNeedsNewACRValues([aal3], () =>
      // Opens in the current tab, so that closing it leads back to what the user was doing.
      navigateFromRef('Intro', { isEscalation: true, isScopeUpdate: false }),
    );
  });

/**
 * Repeats calls that failed for lack of a valid token. Every other failure becomes the error record that
 * screens show.
 */
export function answerFailure(preferences: PreferencesService, auth: AuthService, errorTexts?: ErrorTexts) {
  const stepUpCode = remoteNumber('escalationErrorCode');

  return async (failure: CallFailure): Promise<AxiosResponse> => {
    await readErrorFile(failure);
    const { config, response } = failure;
    const body = errorBody(failure);
    const code = response?.status === 401 ? Number(body?.errorCode) : undefined;
    const mayRepeat = (reason: Reason) => !!config && !config.repeatedFor?.includes(reason);
    const repeat = (reason: Reason) => {
      // Since the call was refused, another customer may have logged in, and it would go out in their name.
      if (auth.disabled) throw makeApiError({});
      return axios.request({ ...config, repeatedFor: [...(config?.repeatedFor ?? []), reason] });
    };

    const isStepUpPossible = navigationRef.isReady() && !requiredACRValues$.get().includes(aal3);
    if (code === stepUpCode && isStepUpPossible && mayRepeat('stepUp')) {
      await stepUp();
      if (hasAAL3Privileges(preferences.get('auth'))) return repeat('stepUp');
      // Keeps the status 401, with which reads aren't retried: each retry would open the login again.
      return Promise.reject({ httpStatus: '401', ...body });
    }
    if (code && staleTokenCodes.includes(code) && mayRepeat('refresh')) {
      // Without the details of the failed renewal, whose technical text isn't for the user.
      await auth.getAccessToken(true).catch(() => Promise.reject(makeApiError({})));
      return repeat('refresh');
    }
    return Promise.reject(makeApiError(failure, errorTexts));
  };
}
