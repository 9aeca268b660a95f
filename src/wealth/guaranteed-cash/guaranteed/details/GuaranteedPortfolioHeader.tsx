import { useState } from 'react';
import { View } from 'react-native';

import { GuaranteedPortfolioStates } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import { getDate } from '@/localisation/dates';
import { interpolate } from '@/localisation/interpolate';
import { useMoney } from '@/localisation/useMoney';
import { getTermState } from '@/store/portfolio/term';
import { ToolTipButton } from '@/ui/press/ToolTipButton';
import { ZelBadge } from '@/ui/surfaces/ZelBadge';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { DetailsModal } from '@/wealth/dashboard/portfolio-details/explanations/DetailsModal';
import { DetailTooltip } from '@/wealth/dashboard/portfolio-details/explanations/DetailTooltip';
import type { TermProps } from '@/wealth/guaranteed-cash/guaranteed/term';

const { LOCKED_IN, MATURED, PAYING_OUT } = GuaranteedPortfolioStates;

/** What the portfolio is worth, what went into it, and when its term ends. */
export function GuaranteedPortfolioHeader({ portfolio }: TermProps) {
  const styles = useStyles();
  const { portfolio: portfolioTexts, performance_screen } = useTranslations();
  const texts = portfolioTexts.guaranteed_details;
  const money = useMoney(portfolio.currency);
  const [isExplained, setExplained] = useState(false);
  const { currentValue, netInvested, maturityDate } = portfolio.guaranteedPortfolioDetails;
  const state = getTermState(portfolio);
  const hasEnded = state === MATURED || state === PAYING_OUT;
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <ZUITextView variant="Body2-Reg" color="B03">
          {texts.current_value_text}
        </ZUITextView>
        <ToolTipButton
          aria-label={performance_screen.details_text}
          iconColor="B03"
          onPress={() => setExplained(true)}
        />
        <DetailTooltip field="term_value" />
      </View>
      <ZUITextView variant="Price2-Reg">{money(currentValue)}</ZUITextView>
      {(hasEnded || state === LOCKED_IN) && (
        <View style={[styles.row, styles.facts]}>
          <ZUITextView variant="Body2-Reg" color="B03">
            {texts.net_invested_text}{' '}
            <ZUITextView variant="Sub3-Semi">{money(netInvested)}</ZUITextView>
          </ZUITextView>
          <DetailTooltip field="net_invested" />
          {maturityDate && (
            <ZelBadge
              tone={hasEnded ? 'positive' : 'default'}
              text={interpolate(hasEnded ? texts.matured_text : texts.matures_text, {
                date: getDate(maturityDate),
              })}
            />
          )}
        </View>
      )}
      <DetailsModal isVisible={isExplained} onDismiss={() => setExplained(false)} />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  header: { gap: spacing.s1, marginTop: spacing.s4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  facts: { flexWrap: 'wrap', justifyContent: 'space-between' },
}));
