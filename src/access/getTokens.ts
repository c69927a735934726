import * as z from 'zod/mini';
import { captureException } from '@/core/captureException';
import { parseJson } from '@/core/decoders';
import { toError } from '@/core/errors';
import type { AuthConfig, AuthRecord } from '@/core/preferences/schema';
import { now, secondsNow } from '@/platform/clock';
import { type IdentityAnswer, identityRequest } from './identityRequest';
import { harmlessHeaders, maskAnswer, maskForm } from './masks';

const tokenResponse = z.object({
  access_token: z.string(),
  expires_in: z.number(),
  id_token: z.string(),
  refresh_token: z.string(),
  scope: z.string(),
  token_type: z.string(),
});

/** The provider didn't accept what it was given: trying again is of no use. */
export class TokenRefusal extends Error {}

/**
 * "Request timeout" and "Too many requests" say nothing about the token, nor does the page of a firewall that lets
 * nobody of this network through.
 */
const isRefusal = ({ status, text }: IdentityAnswer) =>
  status >= 400 &&
  status < 500 &&
  status !== 408 &&
  status !== 429 &&
  !(status === 403 && /^\s*</.test(text));

/** Gives the tokens for a code or a refresh token. Failures are reported here, without any secret. */
export async function getTokens(config: AuthConfig, body: string, timeout?: number): Promise<AuthRecord> {
  const endpoint = config.openIdConfig.token_endpoint;
  const context: Record<string, unknown> = {
    endpoint,
    clientId: config.clientConfig.clientId,
    requestBody: maskForm(body),
    timestamp: new Date(now()).toISOString(),
  };
  const report = (error: Error) => {
    captureException(error, { ...context });
    return error;
  };

  let answer: IdentityAnswer;
  try {
    const headers = { Accept: 'application/json', 'Content-Type': 'application/x-www-form-urlencoded' };
    answer = await identityRequest(endpoint, { method: 'POST', headers, body }, timeout);
  } catch (error) {
    context.errorInfo = toError(error).message;
    throw report(new Error('Token request network failure'));
  }

  const { status, text, headers } = answer;
  const responseBody = maskAnswer(text, body);
  Object.assign(context, { responseStatus: status, responseHeaders: harmlessHeaders(headers), responseBody });
  if (status !== 200) {
    const Failure = isRefusal(answer) ? TokenRefusal : Error;
    throw report(
      new Failure(`Error getting access token: HTTP status: ${status}. Description: ${responseBody}`),
    );
  }
  const { data: tokens, error } = tokenResponse.safeParse(parseJson(text));
  if (error) {
    context.errorInfo = error.message;
    report(new Error('Token response parse failure'));
  }
  if (!tokens?.access_token) throw report(new Error('Token response missing required fields'));
  return {
    accessToken: tokens.access_token,
    expiryTime: secondsNow() + tokens.expires_in,
    idToken: tokens.id_token,
    refreshToken: tokens.refresh_token,
    config,
  };
}
