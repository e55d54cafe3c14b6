import { getStateFromPath } from '@react-navigation/native';
import { useEffect, useState, type ComponentType } from 'react';
import { onTestFinished } from 'vitest';
import { linking } from '@/root/linking';
import { routes } from '@/root/routes';
import { navigationRef } from '@/shell/navigation/service';

/** At a real start the navigator is ready before a screen's code has come. Here an earlier test may have loaded it. */
function drawAfterNavigator(name: string) {
  const route = routes[name];
  if (!route) return;
  const { screen } = route;
  const Screen = screen as ComponentType<object>;
  route.screen = function Later(props: object) {
    const [ready, setReady] = useState(() => navigationRef.isReady());
    useEffect(() => navigationRef.addListener('ready', () => setReady(true)), []);
    return ready && <Screen {...props} />;
  };
  onTestFinished(() => void (route.screen = screen));
}

/** Puts a route into the address bar. A URL holds only strings, so the parameters are handed over as they are. */
export function setUrl(name: string, params?: object) {
  const route = { name, params };
  const isTab = ['Home', 'Shop', 'Mine'].includes(name);
  const state = { routes: isTab ? [{ name: 'Index', state: { routes: [route] } }] : [{ name: 'Index' }, route] };
  history.replaceState(null, '', linking.getPathFromState!(state, linking.config));
  const url = location.pathname + location.search;
  linking.getStateFromPath = (path, options) => (path === url ? state : getStateFromPath(path, options));
  onTestFinished(() => void delete linking.getStateFromPath);
  drawAfterNavigator(name);
}
