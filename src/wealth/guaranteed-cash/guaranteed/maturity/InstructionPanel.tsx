import type { ReactNode } from 'react';
import { View } from 'react-native';

import { GuaranteedPortfolioStates } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { getTermState } from '@/store/portfolio/term';
import { ToolTipButton } from '@/ui/press/ToolTipButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { Panel } from '@/wealth/create/confirm/Panel';
import { FDMaturedInfo } from '@/wealth/guaranteed-cash/guaranteed/details/FDMaturedInfo';
import { REINVEST_BUTTONS_LOG_EVENTS as EVENTS } from '@/wealth/guaranteed-cash/guaranteed/events';

import { useMaturitySheet } from './MaturitySheetContext';
import { MaturitySheets } from './MaturitySheets';
import type { MaturityFlow } from './useMaturityInstruction';

const { LOCKED_IN, MATURED, PAYING_OUT } = GuaranteedPortfolioStates;

interface InstructionPanelProps {
  flow: MaturityFlow;
  /** The controls while the term runs, and those for money that lies idle after it. */
  running: ReactNode;
  idle: ReactNode;
  testID?: string;
}

/** The frame of the instruction in both layouts, with its sheets. Money that is on its way out needs none. */
export function InstructionPanel({ flow, running, idle, testID }: InstructionPanelProps) {
  const styles = useStyles();
  const texts = useTranslations().portfolio.maturity_instruction_section;
  const { openSheet } = useMaturitySheet();
  const { portfolio } = flow;
  const { maturityStateMessage } = portfolio.guaranteedPortfolioDetails;
  const state = getTermState(portfolio);
  const isMatured = state === MATURED;
  if (state === PAYING_OUT) return null;

  const explain = () => {
    logAnalytics(EVENTS.MATURITY_TOOLTIP_CLICK());
    openSheet('explanation');
  };
  return (
    <Panel testID={testID}>
      <View style={styles.head}>
        <ZUITextView role="heading" variant="Label2-Wide" upperCase>
          {isMatured ? texts.matured_caption : texts.caption}
        </ZUITextView>
        {!isMatured && (
          <ToolTipButton aria-label={texts.explain_label} iconColor="B03" onPress={explain} />
        )}
      </View>
      {isMatured && maturityStateMessage && <FDMaturedInfo message={maturityStateMessage} />}
      {isMatured && idle}
      {state === LOCKED_IN && running}
      {!isMatured && state !== LOCKED_IN && (
        <ZUITextView variant="Body2-Reg" color="B03">
          {texts.before_lock_in_description_text}
        </ZUITextView>
      )}
      <MaturitySheets flow={flow} />
    </Panel>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
}));
