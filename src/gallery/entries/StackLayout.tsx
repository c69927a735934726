import { View } from '@/design-system/elements/View';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import { renderComponent, renderLoadingComponent } from '@/framework/content/renderComponent';
import type { ContentItem, StackOptions, StackSlot, StackState } from '@/framework/content/types';
import type { Example } from '../types';

const title = (text: string, tagline = '412 34 567'): ContentItem => ({
  type: 'titleTaglineText',
  key: text,
  props: { title: text, tagline },
});
const description: ContentItem = {
  type: 'descriptionText',
  key: 'description',
  props: { description: 'Ubegrenset data i Norge og 60 GB i EU/EØS, med full fart på 5G der du er.' },
};

const slots: StackSlot[] = [
  { blocks: [title('Mobil Fri+'), description] },
  { blocks: [title('Neste faktura', '1 249,50 kr')], onPress: () => {} },
];

const stack = (name: string, options?: StackOptions, content = slots): Example => ({
  name,
  draw: () => <View>{renderComponent(makeScreenStack(content, name, options))}</View>,
});

const states: StackState[] = ['critical', 'info', 'success', 'warning', 'attention'];

export const examples: Example[] = [
  stack('card with two slots'),
  stack('pressable, dismissable, shadow', { onPress: () => {}, onDismiss: () => {}, shadow: 'S' }),
  {
    name: 'loading',
    draw: () => <View>{renderLoadingComponent(makeScreenStack(slots, 'loading'))}</View>,
  },
  ...states.map((state) => stack(state, { state }, slots.slice(0, 1))),
  stack('canvas', { canvas: true }),
  stack('transparent', { transparent: true }),
  stack('slot as a row, dismissable', undefined, [
    {
      onDismissSlot: () => {},
      layoutOptions: { direction: 'row', alignmentHorizontal: 'space-between', alignmentVertical: 'center' },
      blocks: [title('Venstre'), title('Høyre')],
    },
  ]),
];
