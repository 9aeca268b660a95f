import { AlertType } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { RadioRow } from '@/ui/controls/RadioRow';
import { ZelBadge } from '@/ui/surfaces/ZelBadge';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface AlertKindChoiceProps {
  kind: AlertType;
  onChange: (kind: AlertType) => void;
}

export function AlertKindChoice({ kind, onChange }: AlertKindChoiceProps) {
  const styles = useStyles();
  const texts = useActTranslations().price_alert_input_modal;
  const choices = [
    { value: AlertType.TARGET_PRICE, label: texts.target_price_tab },
    { value: AlertType.AVERAGE_COST, label: texts.average_cost_tab, tag: texts.average_cost_tag },
  ];
  return (
    <RadioGroup aria-label={texts.kind_label} style={styles.row}>
      {choices.map(({ value, label, tag }) => (
        <RadioRow
          key={value}
          look="line"
          aria-label={label}
          isSelected={value === kind}
          showRipple={false}
          style={styles.choice}
          onPress={() => onChange(value)}
        >
          <ZUITextView variant="Sub3-Semi">{label}</ZUITextView>
          {tag !== undefined && <ZelBadge text={tag} tone="secondary" style={styles.tag} />}
        </RadioRow>
      ))}
    </RadioGroup>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: spacing.s6 },
  choice: { gap: spacing.s2 },
  tag: { alignSelf: 'center' },
}));
