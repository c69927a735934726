import { useIsFocused } from '@react-navigation/native';
import { type ComponentType, type ReactNode, useDeferredValue, useEffect, useState } from 'react';
import { fetchCode, useFetchedCode } from '@/core/useFetchedCode';
import { LoadingScreen } from '@/design-system/components/LoadingScreen';
import { KvadraContext, useKvadra } from '@/design-system/theme/KvadraProvider';
import { isFirstPageDrawn$ } from './isFirstPageDrawn';
import { pageName } from './pageName';
import { decodeParams } from './params';
import { recordOf } from './routes';
import { ScreenBoundary } from './ScreenBoundary';
import { ScreenFrame } from './ScreenFrame';
import { type LoadScreens, loaderOf, loadLaterScreens } from './screens';
import type { AppNavigationProp, RouteName } from './types';

interface RouteScreenProps {
  route: { name: string; params?: object };
  navigation: AppNavigationProp;
}
type ScreenInput = { params: object; navigation: AppNavigationProp };
type Chunk = Record<string, ComponentType<ScreenInput> | undefined>;

/** In milliseconds. Most screens load sooner, and a spinner that flashes by would only disturb. */
const spinnerDelay = 200;

/** A failure is ignored here: the screen fetches again when it opens, and shows the error. */
const prefetch = (load: LoadScreens) => fetchCode(load).catch(() => undefined);

/** Fetches the code of a screen that is about to open. */
export async function prefetchScreen(name: RouteName) {
  await prefetch(loaderOf(name));
}

isFirstPageDrawn$.subscribe(() => prefetch(loadLaterScreens));

function Waiting() {
  const { theme } = useKvadra();
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), spinnerDelay);
    return () => clearTimeout(timer);
  }, []);
  return isLong ? <LoadingScreen theme={theme} /> : null;
}

/** Draws a screen once its code has come. */
function FetchedScreen({ name, ...props }: { name: string } & ScreenInput) {
  // The types of the chunks know each screen by its name, but here the name is any text.
  const chunk = useFetchedCode(loaderOf(name)) as Chunk | undefined;
  if (!chunk) return <Waiting />;
  const Screen = chunk[name];
  if (!Screen) throw new Error(`No chunk of screens holds ${name}`);
  return (
    <ScreenFrame name={pageName({ name, params: props.params })}>
      <Screen {...props} />
    </ScreenFrame>
  );
}

/**
 * A link opens its page on top of others. These are drawn once the user comes to them: what they read would hold up the
 * page that the link is for. Any other page may need those beneath, as a picker needs its opener.
 */
function useIsNeeded(navigation: AppNavigationProp): boolean {
  const [isNeeded, setIsNeeded] = useState(() => {
    const { routes, index } = navigation.getState();
    const pageOnTop = recordOf(routes[index]?.name ?? '');
    const opensByLink = pageOnTop?.path !== undefined;
    return navigation.isFocused() || !opensByLink;
  });
  useEffect(() => navigation.addListener('focus', () => setIsNeeded(true)), [navigation]);
  // On an iPhone, "focus" comes only after the page beneath has slid into view.
  useEffect(() => navigation.addListener('transitionStart', () => setIsNeeded(true)), [navigation]);
  return isNeeded;
}

/** The page in sight takes new colours at once, without waiting for those that it covers, which follow. */
function PageTheme({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  const latest = useKvadra();
  const deferred = useDeferredValue(latest);
  return <KvadraContext value={isFocused ? latest : deferred}>{children}</KvadraContext>;
}

/** The one component of all routes: it draws the route's screen with decoded parameters. */
export function RouteScreen({ route, navigation }: RouteScreenProps) {
  const isNeeded = useIsNeeded(navigation);
  if (!isNeeded) return null;
  const params = decodeParams(recordOf(route.name)?.params ?? {}, route.params);
  // A link may lack a parameter that the screen needs.
  const name = params ? route.name : 'ContentNotFoundScreen';
  return (
    <PageTheme>
      <ScreenBoundary>
        <FetchedScreen key={name} name={name} params={params ?? {}} navigation={navigation} />
      </ScreenBoundary>
    </PageTheme>
  );
}
