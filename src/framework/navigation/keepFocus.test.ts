import { keepFocus } from './keepFocus.web';

test('a field gets the focus back when its screen is uncovered, and stays within reach of the Tab key', () => {
  document.body.innerHTML = '<main><h1>Search</h1><input></main>';
  const [frame, title, field] = document.querySelectorAll<HTMLElement>('main, h1, input');
  keepFocus(frame as HTMLElement, { current: field }).update(title);
  expect(document.activeElement).toBe(field);
  expect(field?.tabIndex).toBe(0);
});
