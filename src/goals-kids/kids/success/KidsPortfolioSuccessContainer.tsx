import { useEffect } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import type { KidsPortfolioSuccessParams } from '@/goals-kids/kids/params';
import { useTranslations } from '@/localisation/context';
import { interpolate, Interpolate } from '@/localisation/interpolate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getPortfolio } from '@/store/portfolio/selectors';
import { loadPortfolios } from '@/store/user/accountThunks';
import { Announced } from '@/ui/feedback/Announced';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { child_portfolio_success as Drawing } from './child_portfolio_success';

/** A child has a portfolio. What is left is to put money into it. */
export function KidsPortfolioSuccessContainer({
  childName = '',
  portfolioId,
}: KidsPortfolioSuccessParams) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const texts = useTranslations().kids_portfolio.kids_portfolio_success_screen;
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId));
  // Behind this page lies the way on which the portfolio was made.
  const leave = () => navigate(Routes.DASHBOARD);
  useBackHandler(() => {
    leave();
    return true;
  });
  const isKnown = portfolio !== undefined;
  useEffect(() => {
    if (!isKnown) dispatch(loadPortfolios());
  }, [isKnown, dispatch]);

  const openList = () => navigate(Routes.PORTFOLIO_CARDS);
  const addFunds = () =>
    navigate(Routes.ADD_FUNDS, {
      portfolioId,
      previousScreen: Routes.TAG_CHILD_SCREEN,
      sourceScreen: Routes.TAB_HOME,
    });
  /** One without money has no page of its own yet. */
  const viewPortfolio = () => {
    if (portfolio?.isClickable)
      navigate(Routes.ACTIVE_PORTFOLIO, {
        portfolioId: portfolio.id,
        sourceScreen: Routes.TAB_HOME,
      });
    else openList();
  };

  return (
    <AnimatedBarWrapper showBackButton product={ProductEnum.WEALTH} onBackPress={leave}>
      <View style={styles.page}>
        <Announced>
          <View style={styles.news}>
            <Drawing width={250} />
            <ZUITextView role="heading" variant="Price3-Reg" style={styles.centred}>
              {texts.header_text}
            </ZUITextView>
            <ZUITextView color="B03" style={styles.centred}>
              {interpolate(texts.secondary_text, { childName })}
            </ZUITextView>
          </View>
        </Announced>
        <View style={styles.footer}>
          <ZUITextView variant="Caption1-Reg" color="B03" style={styles.centred}>
            <Interpolate
              str={texts.tertiary_text}
              components={{
                normal: <ZUITextView variant="Caption1-Reg" color="B03" />,
                italic: (
                  <ZUITextView role="link" variant="Caption1-Semi" color="B07" onPress={openList} />
                ),
              }}
            />
          </ZUITextView>
          <ZUIButton uppercase onPress={addFunds}>
            {texts.add_funds_cta}
          </ZUIButton>
          <ZUIButton uppercase variant="outlined" onPress={viewPortfolio}>
            {texts.view_portfolios}
          </ZUIButton>
        </View>
      </View>
    </AnimatedBarWrapper>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { flex: 1, gap: spacing.s8, padding: spacing.s6 },
  news: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.s4 },
  centred: { textAlign: 'center' },
  footer: { gap: spacing.s3 },
}));
