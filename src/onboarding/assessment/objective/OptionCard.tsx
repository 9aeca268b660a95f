/*
 * Draws one objective as a row with its icon and label. It serves both as a choice, where the
 * caller passes onPress and gets the type back, and as a plain display, where the caller passes
 * disabled and no handler.
 */
import { View } from 'react-native';

import type { InvestmentObjective } from '@/onboarding/assessment/store/options';
import type { ObjectiveOption } from '@/shared/onboarding/objectiveDefinition';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface OptionCardProps {
  /**
   * Handed back on a press, so the parent needs no closure for each card.
   */
  type: InvestmentObjective;
  /**
   * The type is a prop of its own. A whole entry still fits here, and the form's header passes
   * one.
   */
  option: Omit<ObjectiveOption, 'type'>;
  /**
   * Optional: without it a press does nothing.
   */
  onPress?: (type: InvestmentObjective) => void;
  /** It only shows what was chosen. */
  disabled?: boolean;
  testID?: string;
}

/** One objective. */
export function OptionCard({ type, option, onPress, disabled, testID }: OptionCardProps) {
  const styles = useStyles();
  return (
    <AnimatedRipple
      role="button"
      aria-label={option.label}
      disabled={disabled}
      scaleOnPress={false}
      testID={testID}
      style={styles.row}
      onPress={() => onPress?.(type)}
    >
      <View style={styles.icon}>
        <ZUIIcon source={option.icon} size={40} />
      </View>
      <ZUITextView variant="ML-Wide" color="B01" style={styles.label}>
        {option.label}
      </ZUITextView>
    </AnimatedRipple>
  );
}

/**
 * The icon's box has the same 40 as the icon itself, and the label takes the rest of the row.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s4,
    paddingVertical: spacing.s4,
    paddingHorizontal: spacing.s6,
    borderBottomWidth: 1,
    borderBottomColor: colors.B05,
  },
  icon: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  label: { flex: 1 },
}));
