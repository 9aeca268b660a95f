import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { MetaFlags } from '@/constants/flags';
import { Routes } from '@/constants/routes';
import { autoInvestFlowTestIDs as ids } from '@/funding/recurring/auto-invest/introTestIds';
import { useTranslations } from '@/localisation/context';
import { AUTO_INVEST_INTRO_EVENTS } from '@/services/analytics/autoInvest';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { selectAccountConfigFeature } from '@/store/user/selectors';
import { ActionBar } from '@/ui/bars/ActionBar';
import { ZelButton } from '@/ui/press/ZelButton';
import { makeStyles } from '@/ui/theme/useTheme';
import { Screen } from '@/ui/wrappers/Screen';

import { AccordionWidget } from './AutoInvestFAQ';
import { AutoInvestHeader } from './AutoInvestHeader';
import { AutoInvestPortfolioTabs } from './AutoInvestPortfolioTabs';
import { AutoInvestSteps } from './AutoInvestSteps';
import { AutoInvestWhy } from './AutoInvestWhy';
import { BoxWrapper } from './BoxWrapper';

/** Explains auto-invest, and leads to its set-up. */
export function AutoInvestFlow() {
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const { portfolioId } = useParams(Routes.AUTO_INVEST_INTRO);
  const texts = useTranslations().brand_refresh.auto_invest_screen;
  const { header, why_section, steps_section, faq_section } = texts;
  const hasEgiro = useAppSelector((state) =>
    selectAccountConfigFeature(state, MetaFlags.AUTO_INVEST_EGIRO_FLOW),
  );
  useEffect(() => logAnalytics(AUTO_INVEST_INTRO_EVENTS.screenLoad), []);

  const setUp = () => {
    logAnalytics(AUTO_INVEST_INTRO_EVENTS.setupNowClick('auto_invest_discovery'));
    navigate(Routes.AUTO_INVEST, { portfolioId });
  };
  return (
    <View style={styles.screen} testID={ids.WRAPPER}>
      <Screen title={texts.screen_name}>
        <ScrollView style={styles.page} contentContainerStyle={styles.boxes}>
          <BoxWrapper style={styles.box}>
            <AutoInvestHeader headerText={header.header_text} titleText={header.title_text} />
            <AutoInvestPortfolioTabs portfolioId={portfolioId} />
          </BoxWrapper>
          <BoxWrapper style={styles.box}>
            <AutoInvestWhy title={why_section.title_text} usp={why_section.usps} />
          </BoxWrapper>
          <BoxWrapper style={styles.box}>
            <AutoInvestSteps
              title={steps_section.title_text}
              steps={hasEgiro ? steps_section.steps_egiro : steps_section.steps}
            />
          </BoxWrapper>
          <BoxWrapper style={styles.box}>
            <AccordionWidget
              title={faq_section.title_text}
              viewAllCta={faq_section.view_all_cta}
              faqs={hasEgiro ? faq_section.faqs_egiro : faq_section.faqs}
            />
          </BoxWrapper>
        </ScrollView>
        <ActionBar>
          <ZelButton
            size="large"
            containerStyle={styles.action}
            testID={ids.CTA_BUTTON}
            onPress={setUp}
          >
            {texts.setup_auto_now_text}
          </ZelButton>
        </ActionBar>
      </Screen>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  screen: { flex: 1 },
  page: { backgroundColor: colors.materialContainerLow },
  boxes: { gap: spacing.s2 },
  box: {
    gap: spacing.s4,
    paddingVertical: spacing.s6,
    paddingHorizontal: spacing.s4,
    backgroundColor: colors.materialSurfaceBright,
  },
  action: { flex: 1 },
}));
