import { View } from 'react-native';

import { AlertType } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { ZUIRadioButton } from '@/ui/controls/ZUIRadioButton';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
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
    <View role="radiogroup" aria-label={texts.kind_label} style={styles.row}>
      {choices.map(({ value, label, tag }) => (
        <AnimatedRipple
          key={value}
          role="radio"
          aria-label={label}
          aria-checked={value === kind}
          showRipple={false}
          throttleTime={0}
          style={styles.choice}
          onPress={() => onChange(value)}
        >
          <ZUIRadioButton value={value} status={value === kind ? 'checked' : 'unchecked'} />
          <ZUITextView variant="Sub3-Semi">{label}</ZUITextView>
          {tag !== undefined && <ZelBadge text={tag} tone="secondary" style={styles.tag} />}
        </AnimatedRipple>
      ))}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: spacing.s6 },
  choice: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2, minHeight: 44 },
  tag: { alignSelf: 'center' },
}));
