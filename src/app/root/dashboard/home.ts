import { type ComponentType, createElement, use } from 'react';
import { Platform } from 'react-native';

import { loadArea } from '@/app/navigation/loadArea';
import { COUNTRIES, type Country } from '@/constants/countries';
import { loadHomePages } from '@/home/load';

/** Until the first page has settled, in milliseconds. Then the browser may load what comes next. */
export const SETTLING_TIME = 2000;

/** A component of one of the home's files, for the tabs. */
const partOf =
  <Area>(load: () => Promise<Area>) =>
  <Props extends object>(choose: (loaded: Area) => ComponentType<Props>) =>
    function FromHome(props: Props) {
      const loading = loadArea(load);
      return createElement(choose(loading.area ?? use(loading.promise)), props);
    };

const loadCommonHome = () => import('@/home/combined/CommonHomeScreen');
const loadHongKongHome = () => import('@/home/hong-kong/CommonHomeContainerHK');

export const fromCommonHome = partOf(loadCommonHome);
export const fromHongKongHome = partOf(loadHongKongHome);
export const fromHome = partOf(loadHomePages);
export const loadOtherPages = () => loadArea(loadHomePages).promise;

const loadsFirst: Record<Country, () => Promise<unknown>> = {
  [COUNTRIES.SG]: loadCommonHome,
  [COUNTRIES.HK]: loadHongKongHome,
  [COUNTRIES.AU]: loadHomePages,
};

/** What the dashboard waits for: the page that a region sees first. A phone has all files at hand and takes them all. */
export async function loadHome(country: Country) {
  const loads = Platform.OS === 'web' ? [loadsFirst[country]] : Object.values(loadsFirst);
  await Promise.all(loads.map((load) => loadArea(load).promise));
}
