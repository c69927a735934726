import type { Message } from '@/api-client/services/message-center-user-proxy/types';
import { formatDate } from '@/core/dates';
import { getString } from '@/core/texts/getString';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { OptionalItem, StackItem, StackSlot } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';

export const lirvoSource = { sourceSystem: 'RUZA_VELTRUM' } as const;

/** Opens a message. A message without an id gets no slot. */
export function makeMessageSlot(
  { messageIdentifier, messageName, createdTime, image }: Message,
  openMessage: (messageId: string) => void,
): StackSlot[] {
  if (!messageIdentifier) return [];
  return [
    {
      onPress: () => openMessage(messageIdentifier),
      blocks: [
        {
          type: 'hardware',
          key: `message_${messageIdentifier}`,
          props: {
            title: messageName ?? '',
            tagline: createdTime && formatDate(createdTime),
            hardwareUri: image ?? '',
            isInteractive: true,
          },
        },
      ],
    },
  ];
}

export function makeMessageCard(message: Message, openMessage: (messageId: string) => void): OptionalItem {
  const slots = makeMessageSlot(message, openMessage);
  return slots.length && makeScreenStack(slots, `message_card_${message.messageIdentifier}`);
}

export const makeMessageErrorCard = (onRetry: () => unknown): StackItem =>
  makeFeedbackCard(
    getString('LirvoScreen:messages_error_title'),
    getString('LirvoScreen:messages_error_description'),
    'warning',
    {
      key: 'messages_error',
      primaryAction: { label: getString('generic_try_again'), action: () => void onRetry() },
    },
  );
