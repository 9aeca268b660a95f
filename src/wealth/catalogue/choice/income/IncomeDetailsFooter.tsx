/*
 * Draws two buttons in an action bar, each opening the catalogue at its own portfolio type through
 * a deep link instead of a direct navigation. A press hands the link to the link service and to
 * the store, then logs the button's event. What differs between the buttons is kept in one table.
 */
import { DeepLinkService } from '@/app/links/deepLinkService';
import { CHOOSE_PORTFOLIO_DASHBOARD_URL } from '@/constants/links';
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch } from '@/store/hooks';
import { setDeeplinkUrl } from '@/store/ui/slice';
import { ActionBar } from '@/ui/bars/ActionBar';
import { ZUIButton } from '@/ui/press/ZUIButton';

import { analytics } from './analytics';

/**
 * The type is appended as it stands, without URL encoding: a type `X` ends the link in `?type=X`.
 */
const addPortfolioLink = `${CHOOSE_PORTFOLIO_DASHBOARD_URL}?type=`;

const testIDs = {
  CONTAINER: 'income_details_footer_container',
  LEFT_BUTTON: 'income_details_footer_left_button',
  RIGHT_BUTTON: 'income_details_footer_right_button',
};

/**
 * Drawn in this order. `event` holds the function, not its result, so the tuple is built at the
 * press. `as const` keeps the types literal, for the lookup of the names.
 */
const BUTTONS = [
  {
    type: PORTFOLIO_TYPES.INCOME_PRESERVE,
    variant: 'outlined',
    testID: testIDs.LEFT_BUTTON,
    event: analytics.onIncomePreserveClick,
  },
  {
    type: PORTFOLIO_TYPES.INCOME_ENHANCED,
    variant: undefined,
    testID: testIDs.RIGHT_BUTTON,
    event: analytics.onIncomeEnhancedClick,
  },
] as const;

/** Leads to the catalogue, open at one of the two income portfolios. */
export function IncomeDetailsFooter({ testID = testIDs.CONTAINER }: { testID?: string }) {
  const dispatch = useAppDispatch();
  const { PORTFOLIO_NAME_BY_TYPE } = useTranslations();
  const open = (type: string) => {
    // One object feeds both the service and the store, so they get the same URL and auth flag; the
    // store's copy adds a `domain`.
    const link = { url: addPortfolioLink + type, isAuthPath: true };
    DeepLinkService.setDeepLinkData(link);
    dispatch(setDeeplinkUrl({ ...link, domain: '' }));
  };
  return (
    <ActionBar testID={testID}>
      {BUTTONS.map(({ type, event, ...button }) => (
        <ZUIButton
          key={type}
          {...button}
          uppercase
          size="medium"
          containerStyle={{ flex: 1 }}
          onPress={() => {
            open(type);
            logAnalytics(event());
          }}
        >
          {PORTFOLIO_NAME_BY_TYPE[type]}
        </ZUIButton>
      ))}
    </ActionBar>
  );
}
