import type { ParamsOf } from '@/app/navigation/routeParams';
import type { RouteName } from '@/constants/routes';
import type { RootState } from '@/store/rootReducer';

/** What a route is opened with; some take records that the app has loaded by then. */
export type Rows = {
  [Name in RouteName]?: ParamsOf<Name> | ((state: RootState) => ParamsOf<Name>);
};
