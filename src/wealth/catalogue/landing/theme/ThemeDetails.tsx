/*
 * Builds the themes' landing page for two routes, from the route's parameters and the list of
 * themes on offer. The theme shown is worked out anew on each render instead of being kept in
 * state, and it decides what CustomTheme displays, whether the choose button appears and which
 * type goes to the next screen. The frame and header are dark, while everything inside the nested
 * ThemeProvider is light.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { Zendesk } from '@/services/supportChat';
import { useAppSelector } from '@/store/hooks';
import { getIsUserAuthenticated } from '@/store/ui/selectors';
import { Header } from '@/ui/bars/Header';
import { getColor, spacing } from '@/ui/theme/appTheme';
import { lightTheme, ThemeProvider } from '@/ui/theme/useTheme';
import { PageWrapper } from '@/ui/wrappers/trade/PageWrapper';
import { LANDING_DARK } from '@/wealth/catalogue/landing/blocks/landingColors';
import { CHOOSE_BUTTON_SPACE, ChooseButton } from '@/wealth/catalogue/landing/ChooseButton';
import { FloatingHelpButton } from '@/wealth/catalogue/landing/FloatingHelpButton';
import { useChooseAction } from '@/wealth/catalogue/landing/frame/useChooseAction';
import { getIsUpcomingOvraSelectPortfolio } from '@/wealth/catalogue/store/contentSelectors';

import { CustomTheme } from './CustomTheme';
import { useThemePortfolioData } from './useThemePortfolioData';

/** The themes' landing page. It opens at the given theme, or at the first if that isn't on offer. */
export function ThemeDetails() {
  const { page_title } = useTranslations().landingPages.theme;
  const params = useParams(Routes.THEME_DETAILS, Routes.CHOOSE_THEME_PORTFOLIO);
  const isCustomer = useAppSelector(getIsUserAuthenticated);
  // The default applies only when the parameter is undefined: an explicit false stays false even
  // for somebody who is logged in.
  const { insideDashboard = isCustomer } = params;
  // A verdict on the theme with which somebody came doesn't speak for the one that is chosen here.
  const choice = { ...params, insideDashboard, checkSuitability: true };
  const { navigateToNextScreen } = useChooseAction(choice);
  const themes = useThemePortfolioData();
  // If the route asks for a type that isn't in the list, the first theme is shown, and the button
  // therefore passes `shown.type` and not the route's type. With an empty list `shown` is
  // undefined, and only the header and the help button remain.
  const shown = themes.find(({ type }) => type === params.portfolioType) ?? themes[0];
  // Runs even without a theme, as a hook can't be skipped; the button's own check of `shown`
  // covers that case.
  const isUpcoming = useAppSelector((state) =>
    getIsUpcomingOvraSelectPortfolio(state, shown?.type ?? ''),
  );

  return (
    <PageWrapper theme="dark" backgroundColor={LANDING_DARK} edges={['left', 'right']}>
      <Header theme="dark" title={page_title} backgroundColor={LANDING_DARK} />
      <ThemeProvider theme={lightTheme}>
        {shown && (
          <ScrollView contentContainerStyle={styles.content}>
            <CustomTheme themes={themes} shown={shown} insideDashboard={insideDashboard} />
          </ScrollView>
        )}
        <FloatingHelpButton variant="above-button" onPress={Zendesk.startChat} />
        {shown && !isUpcoming && <ChooseButton onPress={() => navigateToNextScreen(shown.type)} />}
      </ThemeProvider>
    </PageWrapper>
  );
}

const styles = StyleSheet.create({
  // The last lines also scroll clear of the help button.
  content: {
    paddingBottom: CHOOSE_BUTTON_SPACE + spacing.xxxxxl,
    backgroundColor: getColor('N.3'),
  },
});
