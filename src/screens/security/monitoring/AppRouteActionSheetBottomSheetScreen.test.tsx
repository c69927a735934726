import { act, fireEvent, screen } from '@testing-library/react';
import { links } from '@/platform/links';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { AppRouteActionSheetBottomSheetScreen } from './AppRouteActionSheetBottomSheetScreen';

test('a row opens its app, then leaves the sheet once', async () => {
  const app = makeTestApp();
  const asked = jest.spyOn(links, 'canOpen').mockResolvedValue(false);
  const apps = [
    { name: 'Mail', scheme: 'message://' },
    { name: 'Outlook', scheme: 'ms-outlook://' },
  ];
  app.show(
    AppRouteActionSheetBottomSheetScreen,
    { title: 'Velg app', apps },
    { below: [{ name: 'First' }, { name: 'Opener' }] },
  );
  const row = screen.getByText('Outlook');
  fireEvent.click(row);
  fireEvent.click(row);
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
  expect(asked.mock.calls).toEqual([['ms-outlook://']]);
  expect(app.getStack()).toEqual(['First', 'Opener']);
});
