import { configure } from '@testing-library/react';
import { VirtualizedList } from 'react-native';

/** All texts and labels that a user meets, in their order. */
function readPage() {
  const texts = [...document.body.querySelectorAll('*')].flatMap((element) => [
    element.getAttribute('aria-label'),
    ...Array.from(element.childNodes, (node) => node instanceof Text && node.data),
  ]);
  return [...new Set(texts.filter(Boolean))].join('\n');
}

configure({
  // Whole screens are drawn, which takes a busy machine a while.
  asyncUtilTimeout: 5000,
  getElementError: (message) =>
    new Error(message?.includes('The page says') ? message : `${message}\n\nThe page says:\n${readPage()}`),
});

// Without a layout a list draws its first ten rows only.
type Region = (props: object) => unknown;
const lists = VirtualizedList as unknown as { _initialRenderRegion: Region };
const getFirstRows = lists._initialRenderRegion;
lists._initialRenderRegion = (props) => getFirstRows({ ...props, initialNumToRender: Infinity });
