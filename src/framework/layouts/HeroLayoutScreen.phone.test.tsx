import { render, screen } from '@testing-library/react-native';
import { KvadraProvider } from '@/design-system/theme/KvadraProvider';
import { makeScreenContent } from '../content/makeScreenContent';
import { HeroLayoutScreen } from './HeroLayoutScreen';

jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context'),
  useSafeAreaInsets: () => ({ top: 0, left: 0, right: 0, bottom: 0 }),
}));

test('a photo is read no larger than it shows: Android ends an app that draws more than 100 MB', async () => {
  const photo = { uri: 'https://a.example/8000x6000.jpg' };
  await render(
    <KvadraProvider>
      <HeroLayoutScreen content={makeScreenContent([])} headerImage={photo} headerImageHeight={300} />
    </KvadraProvider>,
  );
  const [picture] = screen.container.queryAll(({ props }) => props.accessibilityRole === 'image');
  // Pulling the list down at its top makes it taller.
  expect(picture?.props).toMatchObject({ height: '100%', minHeight: 300 });
  expect(picture?.props.allowDownscaling).not.toBe(false);
});
