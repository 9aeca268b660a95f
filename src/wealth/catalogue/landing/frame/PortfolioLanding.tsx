import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { Header } from '@/ui/bars/Header';
import { legacyColors } from '@/ui/theme/legacyColors';
import { lightTheme, ThemeProvider } from '@/ui/theme/useTheme';
import { LANDING_DARK } from '@/wealth/catalogue/landing/blocks/landingColors';
import { ChooseButton } from '@/wealth/catalogue/landing/ChooseButton';
import { getIsUpcomingOvraSelectPortfolio } from '@/wealth/catalogue/store/contentSelectors';

import { CatalogueRisk } from './CatalogueRisk';
import { ChooseTemplate } from './ChooseTemplate';
import { getHasDetails, PortfolioDetails } from './PortfolioDetails';
import { PortfolioOverview, useOverviewKind } from './PortfolioOverview';
import { SubHeader } from './SubHeader';
import { useChooseAction } from './useChooseAction';
import { useTemplates } from './useTemplates';

const OVERVIEW = 0;
const DETAILS = 1;

/** Presents a portfolio type to a visitor or a customer, who may choose it. */
export function PortfolioLanding() {
  const params = useParams(Routes.PORTFOLIO_LANDING);
  const { portfolioType, insideDashboard = false, initialTab } = params;
  const navigation = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const name = useTranslations().PORTFOLIO_NAME_BY_TYPE[portfolioType];
  const templates = useTemplates(portfolioType);
  const { navigateToNextScreen } = useChooseAction(params);
  const isAnnounced = useAppSelector((state) =>
    getIsUpcomingOvraSelectPortfolio(state, portfolioType),
  );
  const isUpcoming = params.isUpcomingOvraSelectPortfolio ?? isAnnounced;

  const hasOverview = useOverviewKind(portfolioType) !== undefined;
  const hasBothTabs = hasOverview && getHasDetails(portfolioType);
  // A tab that was pressed counts until an opener asks for another.
  const [pressed, setPressed] = useState<{ index: number; initialTab?: string }>();
  const toggleTab = (index: number) => setPressed({ index, initialTab });
  const askedTab = initialTab === 'details' ? DETAILS : OVERVIEW;
  const chosenTab = pressed && pressed.initialTab === initialTab ? pressed.index : askedTab;
  const onlyTab = hasOverview ? OVERVIEW : DETAILS;
  const activeTabIndex = hasBothTabs ? chosenTab : onlyTab;

  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <Header title={name} theme="dark" backgroundColor={LANDING_DARK} />
      {hasBothTabs && <SubHeader activeTabIndex={activeTabIndex} toggleTab={toggleTab} />}
      {!hasOverview && insideDashboard && <CatalogueRisk portfolioType={portfolioType} />}
      {templates.length > 0 && (
        <ChooseTemplate
          templates={templates}
          selectedType={portfolioType}
          insideDashboard={insideDashboard}
          onPortfolioSelected={(type) => navigation.setParams({ portfolioType: type })}
        />
      )}
      <View style={styles.body}>
        {activeTabIndex === OVERVIEW ? (
          // Its pages are white whatever the phone's theme.
          <ThemeProvider theme={lightTheme}>
            <PortfolioOverview
              key={portfolioType}
              portfolioType={portfolioType}
              insideDashboard={insideDashboard}
              isUpcomingOvraSelectPortfolio={isUpcoming}
              toggleTab={toggleTab}
            />
          </ThemeProvider>
        ) : (
          <PortfolioDetails
            key={portfolioType}
            portfolioType={portfolioType}
            insideDashboard={insideDashboard}
            updatedData={params.updatedData}
            fromSuitabilityScreen={params.fromSuitabilityScreen}
          />
        )}
        {!isUpcoming && <ChooseButton onPress={() => navigateToNextScreen(portfolioType)} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: legacyColors.WHITE_EIGHT },
  body: { flex: 1 },
});
