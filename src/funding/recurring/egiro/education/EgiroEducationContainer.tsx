import { ScrollView, View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { EGIRO_FAQ_URL } from '@/constants/links';
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { ActRoutes, Routes } from '@/constants/routes';
import type { EgiroPayload } from '@/funding/recurring/egiro/EgiroProvider';
import { useTranslations } from '@/localisation/context';
import { useAddFundsNavigation } from '@/shared/funding/useAddFundsNavigation';
import { ActionBar } from '@/ui/bars/ActionBar';
import { ZelButton } from '@/ui/press/ZelButton';
import { makeStyles } from '@/ui/theme/useTheme';
import { Screen } from '@/ui/wrappers/Screen';

import { EgiroBenefits } from './EgiroBenefits';
import { EgiroFaqsSection } from './EgiroFaqsSection';
import { HowItWorksSection } from './HowItWorksSection';
import { egiroEducationScreenTestIDs as ids } from './testIds';

/** Explains eGIRO, and leads to where it is set up for what the customer came from. */
export function EgiroEducationContainer({ portfolio }: Pick<EgiroPayload, 'portfolio'>) {
  const styles = useStyles();
  const texts = useTranslations().egiro_education_screen;
  const { navigate, returnTo } = useAppNavigation();
  const addBrokerageFunds = useAddFundsNavigation('egiro_education_screen');

  const setUp = () => {
    if (portfolio?.type === PORTFOLIO_TYPES.ACTIVE_TRADING) addBrokerageFunds();
    else if (portfolio?.id) returnTo(Routes.ADD_FUNDS, { portfolioId: portfolio.id });
    else navigate(Routes.NEW_BANK_LIST, { showLinkBankBottomSheet: true });
  };

  return (
    <Screen title={texts.instant_funding_title_text}>
      <ScrollView style={styles.page} contentContainerStyle={styles.sections}>
        <EgiroBenefits style={styles.section} />
        <HowItWorksSection style={styles.section} />
        <EgiroFaqsSection
          style={styles.section}
          onViewAll={() => navigate(ActRoutes.FAQ, { url: EGIRO_FAQ_URL })}
        />
      </ScrollView>
      <ActionBar>
        <View style={styles.action}>
          <ZelButton size="large" onPress={setUp} testID={ids.SET_UP_NOW_BUTTON}>
            {texts.set_up_now_cta}
          </ZelButton>
        </View>
      </ActionBar>
    </Screen>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { backgroundColor: colors.materialContainerLow },
  sections: { gap: spacing.s2 },
  section: {
    gap: spacing.s4,
    paddingVertical: spacing.s6,
    paddingHorizontal: spacing.s4,
    backgroundColor: colors.materialSurfaceBright,
  },
  action: { flex: 1 },
}));
