import { useRoute } from '@react-navigation/native';

import type { RouteName } from '@/constants/routes';

import type { ParamsOf } from './routeParams';

const NONE = {};

interface Prefetched {
  /** The screen's data was asked for while it opened. */
  isFetchTriggered?: boolean;
}

/** The parameters of the screen around the caller. The route, or each that it stands at, gives them their type. */
export function useParams<Name extends RouteName>(..._routes: [Name, ...Name[]]) {
  return (useRoute().params ?? NONE) as ParamsOf<Name> & Prefetched;
}
