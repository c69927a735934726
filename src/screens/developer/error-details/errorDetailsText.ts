import { maskTokens } from '@/access/masks';
import { AppPackageInfo } from '@/core/appPackage';
import type { ErrorInfo } from '@/core/errors';
import { appInfo } from '@/platform/appInfo';

export interface DetailsSection {
  title: string;
  lines: string[];
}

interface OpenRoute {
  name: string;
  params?: object;
}

const bodyFields = [
  'description',
  'errorCode',
  'httpMessage',
  'httpStatus',
  'requestId',
  'resourceId',
] as const;
/** Parameters that hold a code, or a login's configuration. */
const secretParams = new Set(['prefilledCode', 'codeInit', 'payload']);

const writeParams = (params: object | undefined) =>
  JSON.stringify(params, (name, value) => (secretParams.has(name) ? '***' : value));

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** All that is known of a failure, without tokens and codes. */
export function createErrorDetailsTextPretty(
  { description, errorMessage, apiError }: ErrorInfo,
  moment: Date,
  routes: readonly OpenRoute[],
): DetailsSection[] {
  const sections: DetailsSection[] = [];
  const add = (title: string, ...lines: string[]) => sections.push({ title, lines: lines.map(maskTokens) });
  const body = isRecord(apiError?.response) ? apiError.response : undefined;

  if (body?.errorCode) add(`Error Code: ${body.errorCode}`);
  add(
    'General',
    `Time: ${moment}`,
    'Platform: android',
    `OS version: ${appInfo.platformVersion}`,
    `App version: ${AppPackageInfo.version}`,
  );
  if (body) add('Backend response', ...bodyFields.map((name) => `${name}: ${body[name] ?? ''}`));
  else if (apiError?.responseText) add('Backend responst', apiError.responseText);
  if (description) add('Context', description);
  if (errorMessage) add('Error message', errorMessage);
  if (apiError) {
    add('HTTP request', `Method: ${apiError.method}`, `URL: ${apiError.url}`, `Status: ${apiError.status}`);
    const headers = Object.entries(apiError.headers ?? {});
    if (apiError.headers) add('HTTP headers', ...headers.map(([name, value]) => `${name}: ${value}`));
  }
  add('Navigation', ...routes.map(({ name, params }) => `${name}: ${writeParams(params)}`));
  return sections;
}

const rule = '-'.repeat(18);

export const createSharableText = (sections: readonly DetailsSection[]): string =>
  sections
    .map(({ title, lines }) => (lines.length ? [title, rule, ...lines].join('\n') : title))
    .join('\n\n');
