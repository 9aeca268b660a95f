import { COUNTRIES, type Country } from '@/constants/countries';
import { OnboardingRoutes as R, type RouteName } from '@/constants/routes';
import { getLogEvents, LOG_EVENTS_BACK_PRESS } from '@/onboarding/assessment/store/events';
import { numbered } from '@/services/analytics/eventTable';
import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';
import { camelToHyphen } from '@/utils/text';

type EventsByRoute = Partial<Record<RouteName, AnalyticsEventTuple>>;

const { SG, HK, AU } = COUNTRIES;
const everywhere = <Table>(table: Table): Record<Country, Table> => ({
  [SG]: table,
  [HK]: table,
  [AU]: table,
});

const click =
  (action: string, description: string) =>
  (route: RouteName): AnalyticsEventTuple => [
    'onboarding_clicks',
    action,
    numbered(camelToHyphen(route)),
    description,
  ];

/** The help button, by the step it was pressed on. */
export const LOG_EVENTS = everywhere(getLogEvents);

/** A step is opened from the drawer. */
export const DRAWER_EVENTS = everywhere(click('drawer_step_click', 'Drawer step click'));

export const DRAWER_ICON_CLICK_EVENTS = everywhere<AnalyticsEventTuple>([
  'onboarding_clicks',
  'drawer_icon_click',
  [],
  'Drawer icon click',
]);

function getBackEventsAbroad(): EventsByRoute {
  const singapore = LOG_EVENTS_BACK_PRESS();
  return {
    [R.CHOOSE_PORTFOLIO]: singapore[R.CHOOSE_PORTFOLIO],
    [R.SELECT_PORTFOLIO]: singapore[R.SELECT_PORTFOLIO],
    [R.CREATE_ACCOUNT]: [
      'onboarding_clicks',
      'back_click',
      numbered('success'),
      'create account back button click',
    ],
  };
}

export const LOG_EVENTS_BACK: Record<Country, (isWealth: boolean) => EventsByRoute> = {
  [SG]: LOG_EVENTS_BACK_PRESS,
  [HK]: getBackEventsAbroad,
  [AU]: (isWealth) => ({
    ...getBackEventsAbroad(),
    [R.CHOOSE_SIGNUP_METHOD]: [
      'choose_signup_method_clicks',
      'back_click',
      numbered(isWealth ? 'wl' : 'tr'),
      'back click on signup page',
    ],
  }),
};

const back = click('back_button_click', 'Back Symbol click');

/** For the steps that have no row above. */
export const getBackButtonEvent: Partial<Record<Country, typeof back>> = { [SG]: back, [HK]: back };
