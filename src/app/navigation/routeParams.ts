import type { RouteName } from '@/constants/routes';

/**
 * What each screen is opened with, by route name. A feature adds its own beside its screens:
 *
 *     declare module '@/app/navigation/routeParams' {
 *       interface RouteParams {
 *         [Routes.CATEGORY_DETAILS]: { id: ContentId };
 *       }
 *     }
 *
 * @public
 */
export interface RouteParams {}

/** For a screen that takes none. */
export type NoParams = Record<string, never>;

/** Parameters that nobody has checked: those of a link, say. */
export type Params = Record<string, unknown>;

/** One that no feature describes takes anything. */
export type ParamsOf<Name extends RouteName> = Name extends keyof RouteParams
  ? RouteParams[Name]
  : object;

/** The parameters may be left out where none is required. */
export type RouteArgs<Name extends RouteName> =
  NoParams extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>];

export type Navigate = <Name extends RouteName>(screen: Name, ...params: RouteArgs<Name>) => void;
