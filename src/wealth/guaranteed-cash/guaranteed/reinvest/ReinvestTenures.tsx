import { ScrollView } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { listTenures, type TenureDetails } from '@/wealth/guaranteed-cash/guaranteed/term';

interface Highlight {
  selectedTenure?: string;
  /** The selected term stands out, and takes no press. */
  showHighlight?: boolean;
}

interface ReinvestTenuresProps extends Highlight {
  tenureDetails: TenureDetails;
  setSelectedTenure: (key: string) => void;
}

/** The terms on offer in one row, each with its rate. */
export function ReinvestTenures({
  tenureDetails,
  setSelectedTenure,
  ...highlight
}: ReinvestTenuresProps) {
  const styles = useStyles();
  const texts = useTranslations().portfolio.maturity_instruction_section.reinvest_tenures_section;
  return (
    <ScrollView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
    >
      <RadioGroup aria-label={texts.next_term_label} style={styles.row}>
        {listTenures(tenureDetails).map(({ key, label, generalLockInRate: value }) => (
          <TenureButton
            key={key}
            {...highlight}
            item={{ key, label, value }}
            onPress={setSelectedTenure}
          />
        ))}
      </RadioGroup>
    </ScrollView>
  );
}

interface TenureButtonProps extends Highlight {
  item: { key: string; label: string; value: number | string };
  onPress: (key: string) => void;
}

function TenureButton({ item, selectedTenure, showHighlight, onPress }: TenureButtonProps) {
  const styles = useStyles();
  const texts = useTranslations().portfolio.maturity_instruction_section.reinvest_tenures_section;
  const isHighlighted = Boolean(showHighlight) && item.key === selectedTenure;
  const rate = `${item.value}${texts.pa_text}`;
  return (
    <AnimatedRipple
      role="radio"
      aria-label={`${item.label}, ${rate}`}
      aria-checked={isHighlighted}
      throttleTime={0}
      style={[styles.button, isHighlighted && styles.highlighted]}
      onPress={() => item.key && !isHighlighted && onPress(item.key)}
    >
      <ZUITextView variant="Caption1-Reg" color={isHighlighted ? 'B07' : 'B01'}>
        {rate}
      </ZUITextView>
      <ZUITextView variant="Caption1-Reg" color={isHighlighted ? 'B07' : 'B03'}>
        {item.label}
      </ZUITextView>
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  strip: { flexGrow: 1 },
  row: { flexGrow: 1, flexDirection: 'row', gap: spacing.s2 },
  button: {
    flexGrow: 1,
    alignItems: 'center',
    padding: spacing.s2,
    borderWidth: 1,
    borderColor: colors.B05,
    borderRadius: radius.s,
    backgroundColor: colors.W02,
  },
  highlighted: { borderColor: colors.B07, backgroundColor: colors.B06 },
}));
