import { View } from 'react-native';

import { MaturityOptionsEnum } from '@/constants/portfolios';
import { ic_edit } from '@/forms-charts/icons/ic_edit';
import { useTranslations } from '@/localisation/context';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { ReinvestTenures } from '@/wealth/guaranteed-cash/guaranteed/reinvest/ReinvestTenures';

import { InstructionPanel } from './InstructionPanel';
import { useMaturitySheet } from './MaturitySheetContext';
import { useInstructionRows } from './useInstructionRows';
import { type MaturityInstructionProps, useMaturityInstruction } from './useMaturityInstruction';

/** The maturity instruction of the older layout. */
export function MaturityInstruction({
  testID,
  ...props
}: MaturityInstructionProps & { testID?: string }) {
  const styles = useStyles();
  const { portfolio, on_maturity_popup } = useTranslations();
  const texts = portfolio.maturity_instruction_section.reinvest_tenures_section;
  const { openSheet } = useMaturitySheet();
  const flow = useMaturityInstruction(props, true);
  const { rows, note } = useInstructionRows(flow);
  const isReinvested = flow.instruction.maturityOption === MaturityOptionsEnum.REINVEST;
  return (
    <InstructionPanel
      flow={flow}
      testID={testID}
      running={
        <>
          {rows.map(({ label, value, placeholder, onPress }) => (
            <View key={label} style={styles.field}>
              <Caption>{label}</Caption>
              <Cta label={label} text={value ?? placeholder} onPress={onPress} />
            </View>
          ))}
          {note && <Caption>{note}</Caption>}
          {isReinvested && (
            <View style={styles.field}>
              <Caption>{texts.next_term_label}</Caption>
              <ReinvestTenures
                showHighlight
                tenureDetails={props.portfolio.guaranteedPortfolioDetails.tenureDetails}
                selectedTenure={flow.nextTenure}
                setSelectedTenure={flow.reinvestFor}
              />
              <Caption>{texts.note_text}</Caption>
            </View>
          )}
        </>
      }
      idle={
        <Cta
          text={on_maturity_popup.idle_funds_popup.view_cta}
          onPress={() => openSheet('idleFunds')}
        />
      }
    />
  );
}

const Caption = ({ children }: { children: string }) => (
  <ZUITextView variant="Caption1-Reg" color="B03">
    {children}
  </ZUITextView>
);

function Cta({ label, text, onPress }: { label?: string; text?: string; onPress: () => void }) {
  const styles = useStyles();
  return (
    <AnimatedRipple
      role="button"
      aria-label={label && `${label} ${text}`}
      hitSlop={10}
      showRipple={false}
      style={styles.cta}
      onPress={onPress}
    >
      <ZUIIcon source={ic_edit} size={16} color="B07" />
      <ZUITextView variant="Sub3-Semi" color="B07" style={styles.ctaText}>
        {text}
      </ZUITextView>
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  field: { gap: spacing.s2 },
  cta: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2, minHeight: spacing.s6 },
  ctaText: { flexShrink: 1 },
}));
