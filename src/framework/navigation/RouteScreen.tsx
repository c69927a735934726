import type { ComponentType } from 'react';
import { useEffect, useState } from 'react';
import { LoadingScreen } from '@/design-system/components/LoadingScreen';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { NotReadyScreen } from './NotReadyScreen';
import { decodeParams } from './params';
import { recordOf } from './routes';
import { ScreenBoundary } from './ScreenBoundary';
import { screens } from './screens';
import type { AppNavigationProp, RouteName } from './types';

interface RouteScreenProps {
  route: { name: string; params?: object };
  navigation: AppNavigationProp;
}
type Content = ComponentType<{ params: object; navigation: AppNavigationProp }>;

// The table's type pairs each screen with its route; here any of them may come.
const loaders = screens as unknown as Record<string, (() => Promise<Content>) | undefined>;
const fetched = new Map<string, Content>();
/** Most screens are there sooner; a spinner that flashes by would only disturb. */
const patience = 200;

const fetchScreen = async (name: string, load: () => Promise<Content>) => {
  const screen = await load();
  fetched.set(name, screen);
  return screen;
};

/** Fetches the code of a screen that is about to open. If that fails, the screen itself tries again and says so. */
export async function prefetchScreen(name: RouteName) {
  const load = loaders[name];
  if (load) await fetchScreen(name, load).catch(() => undefined);
}

function Waiting() {
  const { theme } = useKvadra();
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), patience);
    return () => clearTimeout(timer);
  }, []);
  return isLong ? <LoadingScreen theme={theme} /> : null;
}

/** Draws a screen once its code has come. A failed fetch isn't remembered: the next try fetches again. */
function FetchedScreen({
  name,
  load,
  ...props
}: { name: string; load: () => Promise<Content> } & ScreenInput) {
  const [content, setContent] = useState(() => fetched.get(name));
  const [error, setError] = useState<unknown>();
  useEffect(() => {
    if (content) return;
    fetchScreen(name, load).then((screen) => setContent(() => screen), setError);
  }, [content, name, load]);
  if (error) throw error;
  const Screen = content;
  return Screen ? <Screen {...props} /> : <Waiting />;
}
type ScreenInput = { params: object; navigation: AppNavigationProp };

/** The one component of all routes: it gives the route's screen its parameters in their own kinds. */
export function RouteScreen({ route, navigation }: RouteScreenProps) {
  const params = decodeParams(recordOf(route.name)?.params ?? {}, route.params);
  // A link that lacks what the screen can't do without leads nowhere.
  const name = params ? route.name : 'ContentNotFoundScreen';
  const load = loaders[name];
  return (
    <ScreenBoundary>
      {load ? (
        <FetchedScreen key={name} name={name} load={load} params={params ?? {}} navigation={navigation} />
      ) : (
        <NotReadyScreen name={name} params={route.params} navigation={navigation} />
      )}
    </ScreenBoundary>
  );
}
