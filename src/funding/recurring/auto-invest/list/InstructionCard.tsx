import { View } from 'react-native';

import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { autoInvestListTestIDs as ids } from '@/funding/recurring/auto-invest/introTestIds';
import { PartyRow } from '@/funding/recurring/auto-invest/parties/PartyRow';
import { useLinkProblem } from '@/funding/recurring/auto-invest/parties/useLinkProblem';
import { useParties } from '@/funding/recurring/auto-invest/parties/useParties';
import type { StandingInstruction } from '@/funding/recurring/store/standingInstructionsSlice';
import { formatCurrencyAmount } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { getDate } from '@/localisation/dates';
import { interpolate } from '@/localisation/interpolate';
import { getFrequencyTextValue, readSchedule } from '@/shared/funding/transferDay';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZelBadge } from '@/ui/surfaces/ZelBadge';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface InstructionCardProps {
  instruction: StandingInstruction;
  onPress: () => void;
}

/** Where the money goes and how much of it, then where it comes from and when. */
export function InstructionCard({ instruction, onPress }: InstructionCardProps) {
  const styles = useStyles();
  const strings = useTranslations();
  const { from_text, next_text, paused_text } =
    strings.brand_refresh.auto_invest_screen.list_section;
  const { source, target } = useParties(instruction);
  const problem = useLinkProblem(instruction);
  const { amount, currency, skipDate, status } = instruction;
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      testID={ids.CARD}
      style={styles.card}
      onPress={onPress}
    >
      <PartyRow
        icon={target.icon}
        title={target.title}
        description={interpolate(from_text, { name: source.title })}
      >
        <ZUIIcon source={CaretRight} size={12} color="primaryPrimary" />
      </PartyRow>
      <View style={styles.row}>
        <View style={styles.texts}>
          <TextView variant="Body-Bolder-Lg">{formatCurrencyAmount(amount, currency)}</TextView>
          <TextView variant="Body-Regular-Sm" color="materialOnSurfaceVariant">
            {getFrequencyTextValue(readSchedule(instruction), strings)}
          </TextView>
        </View>
        {status.label === 'PAUSED' ? (
          <ZelBadge tone="secondary" text={paused_text} />
        ) : (
          <TextView
            variant="Body-Regular-Sm"
            color={problem ? 'systemCriticalCritical' : 'materialOnSurfaceVariant'}
            style={styles.next}
          >
            {problem?.text ?? interpolate(next_text, { date: getDate(skipDate) })}
          </TextView>
        )}
      </View>
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  card: {
    gap: spacing.s3,
    padding: spacing.s4,
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.materialOutlineVariant,
    backgroundColor: colors.materialSurfaceBright,
  },
  // With larger text the date goes below, so that the amount stays whole.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: spacing.s3 },
  texts: { flexGrow: 1, flexShrink: 1 },
  next: { flexShrink: 1 },
}));
