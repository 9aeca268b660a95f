import { type ComponentType, createElement } from 'react';

type Home = typeof import('@/home/area');
let home: Home;

/** The dashboard waits for it: a tab that had to load would show its loader for a while, however quick it is. */
export async function loadHome() {
  home = await import('@/home/area');
}

/** A component of the home's file, for the tabs. */
export const fromHome = <Props extends object>(choose: (area: Home) => ComponentType<Props>) =>
  function FromHome(props: Props) {
    return createElement(choose(home), props);
  };
