import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem, StackItem } from '@/framework/content/types';
import type { PushMessage } from './useStoredMessages';

function makeMessageCard(message: PushMessage): StackItem {
  const { id, title, description = '', imageUrl, additionalInfo, button, onRemoveFromInbox } = message;
  const picture: ContentItem[] = imageUrl
    ? [{ type: 'heroImage', key: `${id}_hero`, props: { source: { uri: imageUrl } } }]
    : [];
  const blocks: ContentItem[] = [
    { type: 'titleDescription', key: `${id}_title`, props: { isInteractive: false, title, description } },
  ];
  if (additionalInfo)
    blocks.push({ type: 'disclaimerText', key: additionalInfo, props: { text: additionalInfo } });
  if (button) {
    const props = { primaryTitle: button.title, primaryOnPress: button.action };
    blocks.push({ type: 'filledButtonBlock', key: `${id}_button`, props });
  }
  return makeScreenStack(
    [{ blocks: picture, fillWholeSlotWidth: true, fillWholeSlotHeight: true }, { blocks }],
    id,
    { onDismiss: onRemoveFromInbox },
  );
}

export const mapPushMessageToStacks = (messages: readonly PushMessage[]) => messages.map(makeMessageCard);
