import { View } from 'react-native';

import { ic_minus, ic_plus } from '@/forms-charts/icons/counterIcons';
import { useActTranslations } from '@/localisation/context';
import { Announced } from '@/ui/feedback/Announced';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface PercentStepperProps {
  /** Nothing while there is no price to compare. */
  percentage?: string;
  canLower: boolean;
  canRaise: boolean;
  onStep: (increase: boolean) => void;
  testIDs: { minus: string; plus: string; value?: string };
}

export function PercentStepper({
  percentage,
  canLower,
  canRaise,
  onStep,
  testIDs,
}: PercentStepperProps) {
  const styles = useStyles();
  const texts = useActTranslations().price_alert_input_modal;
  const renderButton = (increase: boolean, isEnabled: boolean) => (
    <ZUIIconButton
      icon={increase ? ic_plus : ic_minus}
      size={32}
      iconColor={isEnabled ? 'B07' : 'B05'}
      aria-label={increase ? texts.raise_label : texts.lower_label}
      disabled={!isEnabled}
      throttleTime={0}
      testID={increase ? testIDs.plus : testIDs.minus}
      onPress={() => onStep(increase)}
    />
  );
  return (
    <View style={styles.row}>
      {renderButton(false, canLower)}
      <Announced onlyChanges>
        <ZUITextView variant="Body-Bolder-Lg" testID={testIDs.value} style={styles.value}>
          {percentage === undefined ? '–' : `${percentage}%`}
        </ZUITextView>
      </Announced>
      {renderButton(true, canRaise)}
    </View>
  );
}

const useStyles = makeStyles(({ fonts, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s4 },
  value: { ...fonts.figures, minWidth: 88, textAlign: 'center' },
}));
