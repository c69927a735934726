import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ReactElement } from 'react';
import { KvadraProvider } from '../theme/KvadraProvider';
import { Feedback } from './Feedback';
import { Link } from './Link';
import { LinkGroupItem } from './LinkGroupItem';
import { LinkListItem } from './LinkListItem';
import { ListTextLeftButtonRight } from './ListTextLeftButtonRight';
import { SecurityStatus } from './SecurityStatus';
import { TermsAndConditions } from './TermsAndConditions';

const show = (element: ReactElement) => render(<KvadraProvider>{element}</KvadraProvider>);

test.each([
  ['Link', Link],
  ['LinkGroupItem', LinkGroupItem],
  ['LinkListItem', LinkListItem],
])('%s acts when pressed, unless disabled', async (_, Kind) => {
  const onPress = jest.fn();
  const { rerender } = show(<Kind text="Se faktura" icon="ChevronRightIcon" onPress={onPress} />);
  await userEvent.click(screen.getByRole('link', { name: 'Se faktura' }));
  expect(onPress.mock.calls).toEqual([[]]);

  rerender(
    <KvadraProvider>
      <Kind text="Se faktura" disabled onPress={onPress} />
    </KvadraProvider>,
  );
  const disabled = screen.getByRole('link', { name: 'Se faktura' });
  expect(disabled.getAttribute('aria-disabled')).toBe('true');
  await userEvent.click(disabled);
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('the terms are ticked by the box alone; their links go to the handler', async () => {
  const onPress = jest.fn();
  const onHTMLLinkPress = jest.fn();
  const terms = {
    html: 'Jeg godtar <a href="https://example.com/v">vilkårene</a>',
    onPress,
    onHTMLLinkPress,
  };
  const { rerender } = show(<TermsAndConditions {...terms} checked />);
  const box = screen.getByRole('checkbox', { name: 'Jeg godtar vilkårene', checked: true });
  await userEvent.click(screen.getByText('Jeg godtar'));
  expect(onPress).not.toHaveBeenCalled();
  await userEvent.click(box);
  expect(onPress).toHaveBeenCalledTimes(1);

  rerender(
    <KvadraProvider>
      <TermsAndConditions {...terms} disabled />
    </KvadraProvider>,
  );
  await userEvent.click(screen.getByRole('checkbox'));
  await userEvent.click(screen.getByRole('link', { name: 'vilkårene' }));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(onHTMLLinkPress.mock.calls).toEqual([['https://example.com/v']]);
});

test('the security status is a button only when it leads somewhere', async () => {
  const onClick = jest.fn();
  const status = { status: 'success', label: 'Du er godt beskyttet', accessibilityLabel: '' } as const;
  const { rerender } = show(<SecurityStatus {...status} onClick={onClick} />);
  await userEvent.click(screen.getByRole('button', { name: 'Du er godt beskyttet' }));
  expect(onClick).toHaveBeenCalledTimes(1);

  rerender(
    <KvadraProvider>
      <SecurityStatus {...status} />
    </KvadraProvider>,
  );
  expect(screen.queryByRole('button')).toBeNull();
});

test('an alert with another text is a new one, which screen readers read', () => {
  const tell = (title: string) => (
    <KvadraProvider>
      <Feedback state="warning" title={title} description="Det tar en uke" />
    </KvadraProvider>
  );
  const { rerender } = render(tell('Nummeret flyttes'));
  const alert = screen.getByRole('alert');
  rerender(tell('Nummeret flyttes'));
  expect(screen.getByRole('alert')).toBe(alert);
  rerender(tell('Nummeret er ikke tilgjengelig'));
  expect(screen.getByRole('alert')).not.toBe(alert);
});

test('a row with a button acts only by the button', async () => {
  const onPress = jest.fn();
  show(<ListTextLeftButtonRight description="412 34 567" buttonProps={{ label: 'Kopier', onPress }} />);
  await userEvent.click(screen.getByText('412 34 567'));
  expect(onPress).not.toHaveBeenCalled();
  await userEvent.click(screen.getByRole('button', { name: 'Kopier, 412 34 567' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
