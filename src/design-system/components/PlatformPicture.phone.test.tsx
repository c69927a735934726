import { render, screen } from '@testing-library/react-native';
import { PlatformPicture } from './PlatformPicture';

test.each([
  ['an eSIM’s code isn’t', 'data:image/png;base64,AAAA', 'none'],
  ['a picture of a phone is', 'https://images.example/phone.png', 'disk'],
])('%s kept as a file', async (_, uri, cachePolicy) => {
  await render(<PlatformPicture source={{ uri }} onError={() => {}} />);
  expect(screen.root?.props).toMatchObject({ source: [{ uri }], cachePolicy });
});
