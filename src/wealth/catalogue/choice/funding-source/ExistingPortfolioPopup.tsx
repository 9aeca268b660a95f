import { View } from 'react-native';

import { selectFundSourceTestIDs as testIds } from '@/funding/recurring/srs/testIds';
import { formatCurrencyWithNegative, getCurrencySymbol } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import type { Portfolio } from '@/store/portfolio/records';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { Panel } from '@/wealth/create/confirm/Panel';

interface ExistingPortfolioPopupProps {
  isVisible: boolean;
  portfolio: Portfolio;
  onFund: () => void;
  onDismiss: () => void;
}

/** There is one SRS portfolio of a kind: this shows it, and offers to fund it. */
export function ExistingPortfolioPopup({
  portfolio,
  onFund,
  ...sheet
}: ExistingPortfolioPopupProps) {
  const styles = useStyles();
  const texts = useTranslations().fund_source_screen.exists_popup;
  const sign = getCurrencySymbol(portfolio.currency);
  const figures = [
    [texts.current_value_text, portfolio.nav],
    [texts.invested_text, portfolio.netInvestedAmount],
    [texts.returns_text, portfolio.pnlInception],
  ] as const;
  return (
    <ChoicePopup
      {...sheet}
      showTitleBar
      title={texts.title}
      testID={testIds.PORTFOLIO_EXISTS_MODAL}
      primaryText={texts.fund_cta}
      onPrimaryPress={onFund}
    >
      <ZUITextView variant="Body2-Reg" color="B03">
        {texts.description_text}
      </ZUITextView>
      <Panel style={styles.card}>
        <ZUITextView variant="Sub2-Semi">{portfolio.name}</ZUITextView>
        {figures.map(([label, value]) => (
          <View key={label} style={styles.row}>
            <ZUITextView variant="Body2-Reg" color="B03">
              {label}
            </ZUITextView>
            <ZUITextView variant="Sub3-Semi" style={styles.figure}>
              {formatCurrencyWithNegative(sign, value)}
            </ZUITextView>
          </View>
        ))}
      </Panel>
    </ChoicePopup>
  );
}

const useStyles = makeStyles(({ fonts, spacing }) => ({
  card: { marginTop: spacing.s4 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.s4 },
  figure: fonts.figures,
}));
