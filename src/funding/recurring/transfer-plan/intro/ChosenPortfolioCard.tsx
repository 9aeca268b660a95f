import { useState } from 'react';
import { View } from 'react-native';

import {
  getPortfolioLabels,
  getPortfolioNameAndIconByType,
  getThemeDisplayNameMapping,
} from '@/app/init/store/selectors';
import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { useTranslations } from '@/localisation/context';
import { TRANSFER_PLAN_EVENTS as EVENTS } from '@/services/analytics/funds';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import { useAppSelector } from '@/store/hooks';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { getIsPortfolioTheme } from '@/utils/portfolios';

import { LearnMoreSheet } from './LearnMoreSheet';
import { chosenPortfolioTestIds as testIds } from './testIds';
import { usePlanEventLabels } from './usePlanEventLabels';

export function ChosenPortfolioCard() {
  const styles = useStyles();
  const { general, first_transfer_plan_screen: texts } = useTranslations();
  const [isSheetOpen, setSheetOpen] = useState(false);
  const labels = usePlanEventLabels();
  const type = labels[0] ?? '';
  const hasDisplayNames = useFeatureToggle().isEnabled('isThemeToDisplayNameMapping');
  const name = useAppSelector((state) => {
    if (!hasDisplayNames) return getPortfolioNameAndIconByType(state, type).name;
    return (getIsPortfolioTheme(type) ? getThemeDisplayNameMapping : getPortfolioLabels)(state)[
      type
    ];
  });

  const learnMore = () => {
    setSheetOpen(true);
    logAnalytics(EVENTS.TRANSFER_PLAN_LEARN_MORE_CLICK(...labels));
  };

  return (
    <View style={styles.card} testID={testIds.CONTAINER}>
      <View style={styles.row}>
        <ZUITextView
          variant="Price4-Reg"
          style={styles.text}
          testID={testIds.CHOSEN_PORTFOLIO_NAME}
        >
          {name}
        </ZUITextView>
        <ZUITextView upperCase variant="Label4-Wide" color="G02" testID={testIds.CHOSEN_PORTFOLIO}>
          {texts.chosen_portfolio}
        </ZUITextView>
      </View>
      <View style={[styles.row, styles.foot]}>
        <ZUITextView variant="Caption1-Reg" style={styles.text} testID={testIds.MANAGE_FUNDS_TEXT}>
          {texts.manage_funds_text}
        </ZUITextView>
        <ZUITextButton
          upperCase
          size="small"
          icon={CaretRight}
          iconAlignment="right"
          testID={testIds.LEARN_MORE_CTA}
          onPress={learnMore}
        >
          {general.learn_more_cta}
        </ZUITextButton>
      </View>
      <LearnMoreSheet
        entries={texts.learn_more_info_popup_list}
        isVisible={isSheetOpen}
        onDismiss={() => setSheetOpen(false)}
      />
    </View>
  );
}

const useStyles = makeStyles(({ card, colors, spacing }) => ({
  card: {
    ...card,
    overflow: 'hidden',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, padding: spacing.s4 },
  foot: { backgroundColor: colors.B06 },
  text: { flex: 1 },
}));
