import { useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import {
  autoInvestIncomeCardTestIDs as cardIds,
  autoInvestPortfolioTabsTestIDs as ids,
} from '@/funding/recurring/auto-invest/introTestIds';
import type { AutoInvestIntroParams } from '@/funding/recurring/auto-invest/params';
import { useTranslations } from '@/localisation/context';
import { AUTO_INVEST_INTRO_EVENTS } from '@/services/analytics/autoInvest';
import { logAnalytics } from '@/services/analytics/logEvent';
import { SegmentControl } from '@/ui/controls/SegmentControl';
import { ZelButton } from '@/ui/press/ZelButton';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

const KINDS = ['income', 'growth'] as const;

/** What regular investing can be for, and the way to its calculator. */
export function AutoInvestPortfolioTabs({ portfolioId }: AutoInvestIntroParams) {
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const texts = useTranslations().brand_refresh.auto_invest_screen.portfolio_tabs;
  const [kind, setKind] = useState<(typeof KINDS)[number]>('income');
  const { title, text } = texts[kind];
  const calculate = () => {
    logAnalytics(AUTO_INVEST_INTRO_EVENTS.calculateReturnsClick('auto_invest_discovery'));
    navigate(Routes.AUTO_INVEST_EXPLORE, { portfolioId });
  };
  return (
    <View style={styles.block}>
      <SegmentControl
        testID={ids.SEGMENT_CONTROL}
        segments={KINDS.map((key) => ({ key, label: texts[key].tab }))}
        onSelect={(index) => setKind(KINDS[index] ?? 'income')}
      />
      <View testID={ids.TAB}>
        <View style={styles.card} testID={kind === 'income' ? cardIds.CARD : undefined}>
          <TextView variant="Title-Regular-Lg">{title}</TextView>
          <TextView color="materialOnSurfaceVariant">{text}</TextView>
          <ZelButton
            size="medium"
            variant="secondary"
            containerStyle={styles.button}
            testID={cardIds.CALCULATE_BTN}
            onPress={calculate}
          >
            {texts.calculate_cta}
          </ZelButton>
        </View>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  block: { gap: spacing.s3 },
  card: {
    gap: spacing.s2,
    padding: spacing.s4,
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.materialOutlineVariant,
    backgroundColor: colors.primaryContainerLow,
  },
  button: { alignSelf: 'flex-start', marginTop: spacing.s2 },
}));
