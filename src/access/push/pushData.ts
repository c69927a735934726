import { parseJson } from '@/core/decoders';
import { toString as textOf } from '@/core/format/text';
import { deepLinkPrefix } from '@/framework/navigation/urls';
import type { DeliveredMessage, LocalNotification } from '@/platform/types';

type Data = DeliveredMessage['data'] | LocalNotification['data'];

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The values of a push message arrive as texts, its flags too. */
export function readFlag(value: unknown, otherwise: boolean): boolean {
  const flag = typeof value === 'string' ? value.trim().toLowerCase() : value;
  if (flag === true || flag === 'true') return true;
  return flag === false || flag === 'false' ? false : otherwise;
}

/** How the sender wants the message shown; nothing without options and for those that can't be read. */
export function getDisplayOptions(data: Data): Record<string, unknown> | undefined {
  const text = data?.notifee_options;
  const options = typeof text === 'string' ? parseJson(text) : undefined;
  return isRecord(options) ? options : undefined;
}

/** The inbox lists no message without a title: the system displayed it, and told the app only of the tap. */
export const getTitle = ({ data, notification }: DeliveredMessage): string | undefined =>
  textOf(getDisplayOptions(data)?.title) ?? notification?.title;

/** What the sender knows the message by. */
export function getReference(data: Data): string | undefined {
  const reference = data?.notificationReference || data?.requestReference;
  return typeof reference === 'string' && reference ? reference : undefined;
}

/** Where a tap on the message leads. A link out of the app is followed only if the sender asks for it. */
export function getDeepLinkOrURL(data: Data): string {
  const url = data?.url ? String(data.url).trim() : undefined;
  const isFollowed = readFlag(data?.openLinkImmediately, false) || url?.startsWith(deepLinkPrefix);
  return url && isFollowed ? url : `${deepLinkPrefix}inbox`;
}
