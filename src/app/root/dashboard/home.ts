import { type ComponentType, createElement, use } from 'react';
import { Platform } from 'react-native';

import { COUNTRIES, type Country } from '@/constants/countries';

/**
 * A file of the home, for the tabs. Once it is there its components draw at once: with `lazy` they would show a loader
 * for a while, however quick it is.
 */
function partOf<Area>(load: () => Promise<Area>) {
  let area: Area | undefined;
  let loading: Promise<void> | undefined;
  const loadOnce = () =>
    (loading ??= load().then((loaded) => {
      area = loaded;
    }));
  const component = <Props extends object>(choose: (loaded: Area) => ComponentType<Props>) =>
    function FromHome(props: Props) {
      if (!area) use(loadOnce());
      return area ? createElement(choose(area), props) : null;
    };
  return { load: loadOnce, component };
}

const firstPages = partOf(() => import('@/home/firstPages'));
const otherPages = partOf(() => import('@/home/area'));

export const fromFirstPages = firstPages.component;
export const fromHome = otherPages.component;
export const loadOtherPages = otherPages.load;

/** What the dashboard waits for: the page that a region sees first. A phone has all files at hand and takes both. */
export async function loadHome(country: Country) {
  if (Platform.OS !== 'web') await Promise.all([firstPages.load(), otherPages.load()]);
  else await (country === COUNTRIES.AU ? otherPages : firstPages).load();
}
