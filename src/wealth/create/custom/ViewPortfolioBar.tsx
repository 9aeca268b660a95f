/*
 * Turns the ticked ETFs into a cart and takes the customer to it. The ticks come from
 * `useSelection`, the ETFs they refer to from the catalogue, and the bar stays hidden until both
 * are there. The remaining parameters are merely passed on to the cart page.
 */
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useAppDispatch } from '@/store/hooks';
import { ActionBar } from '@/ui/bars/ActionBar';
import { Announced } from '@/ui/feedback/Announced';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { fillCart } from './cart/thunks';
import type { CartParams } from './params';
import { MOST_ETFS } from './selection';
import { useCustomCatalogue } from './useCustomCatalogue';
import { useSelection } from './useSelection';

/** Counts the ticked ETFs and opens the cart with them. It comes with the first tick. */
export function ViewPortfolioBar({
  isEditComposition,
  checkSuitability,
  isKidsFlow,
  withdrawingPortfolioId,
}: Pick<
  CartParams,
  'isEditComposition' | 'checkSuitability' | 'isKidsFlow' | 'withdrawingPortfolioId'
>) {
  const styles = useStyles();
  const texts = useTranslations().select_etf_screen;
  const dispatch = useAppDispatch();
  const { returnTo } = useAppNavigation();
  const { etfs } = useCustomCatalogue();
  const { selection, hasSelection } = useSelection();
  // This return has to stay below the hooks, whose number and order must not change between
  // renders.
  if (!hasSelection || etfs.length === 0) return null;

  const onPressViewPortPortfolio = () => {
    // Comes before the navigation, so that the cart page does not open on the cart as it was
    // before these ticks.
    dispatch(fillCart());
    // `isEditComposition` is sent even when undefined, unlike the three below. Of those, a false
    // `checkSuitability` is still sent, while a false `isKidsFlow` is left out.
    returnTo(Routes.CUSTOM_PORTFOLIO_DATA, {
      isThemeDark: true,
      isEditComposition,
      // A cart that is in the stack already keeps these: merged, even an undefined one would replace them.
      ...(checkSuitability !== undefined && { checkSuitability }),
      ...(isKidsFlow && { isKidsFlow }),
      ...(withdrawingPortfolioId !== undefined && { withdrawingPortfolioId }),
    });
  };
  // Counts keys and not values, so an ETF that is unticked has to leave the object; one kept with
  // a false value would still be counted.
  const count = Object.keys(selection).length;
  return (
    <ActionBar>
      <Announced>
        <ZUITextView variant="Caption1-Reg" color="B03" style={styles.count}>
          {interpolate(texts.chosen_text, { count, most: MOST_ETFS })}
        </ZUITextView>
      </Announced>
      <ZUIButton uppercase containerStyle={styles.button} onPress={onPressViewPortPortfolio}>
        {texts.view_portfolio_cta}
      </ZUIButton>
    </ActionBar>
  );
}

/**
 * The count may shrink and wrap, while the button takes the width that is left.
 */
const useStyles = makeStyles(({ spacing }) => ({
  count: { flexShrink: 1, alignSelf: 'center', marginRight: spacing.s2 },
  button: { flexGrow: 1 },
}));
