import type { ComponentType } from 'react';
import { useEffect, useState } from 'react';
import { LoadingScreen } from '@/design-system/components/LoadingScreen';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { isFrontPageDrawn$ } from './isFrontPageDrawn';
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

const fetched = new Map<LoadScreens, Chunk>();
/** In milliseconds. Most screens load sooner, and a spinner that flashes by would only disturb. */
const spinnerDelay = 200;

async function fetchScreens(load: LoadScreens) {
  // Each chunk's type pairs its screens with their routes; here any of them may come.
  const chunk = (await load()) as Chunk;
  fetched.set(load, chunk);
  return chunk;
}

/** If a fetch ahead of time fails, the screen itself tries again and says so. */
const prefetch = (load: LoadScreens) => fetchScreens(load).catch(() => undefined);

/** Fetches the code of a screen that is about to open. */
export async function prefetchScreen(name: RouteName) {
  await prefetch(loaderOf(name));
}

isFrontPageDrawn$.subscribe(() => prefetch(loadLaterScreens));

function Waiting() {
  const { theme } = useKvadra();
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), spinnerDelay);
    return () => clearTimeout(timer);
  }, []);
  return isLong ? <LoadingScreen theme={theme} /> : null;
}

/** Draws a screen once its code has come. A failed fetch isn't remembered: the next try fetches again. */
function FetchedScreen({ name, ...props }: { name: string } & ScreenInput) {
  const load = loaderOf(name);
  const [chunk, setChunk] = useState(() => fetched.get(load));
  const [error, setError] = useState<unknown>();
  useEffect(() => {
    if (!chunk) fetchScreens(load).then(setChunk, setError);
  }, [chunk, load]);
  if (error) throw error;
  if (!chunk) return <Waiting />;
  const Screen = chunk[name];
  if (!Screen) throw new Error(`No chunk of screens holds ${name}`);
  return (
    <ScreenFrame name={pageName({ name, params: props.params })}>
      <Screen {...props} />
    </ScreenFrame>
  );
}

/** The one component of all routes: it draws the route's screen with decoded parameters. */
export function RouteScreen({ route, navigation }: RouteScreenProps) {
  const params = decodeParams(recordOf(route.name)?.params ?? {}, route.params);
  // A link may lack a parameter that the screen needs.
  const name = params ? route.name : 'ContentNotFoundScreen';
  return (
    <ScreenBoundary>
      <FetchedScreen key={name} name={name} params={params ?? {}} navigation={navigation} />
    </ScreenBoundary>
  );
}
