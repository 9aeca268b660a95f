/*
 * Lays out a question, an optional list of points and a row of answer buttons, from top to bottom.
 * It keeps no state: `value` goes down to `AnswerButtons`, and a press there comes back through
 * `onChange`. The error text is drawn by `AnswerButtons` too.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { BulletList } from '@/ui/text/BulletList';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { AnswerButtons } from './adapters/AnswerButtons';
import type { RadioOption } from './adapters/RadioInputAdapter';

interface RadioWithPointsProps<Value> {
  label: string;
  /** Texts, or lines that the caller drew. */
  points?: readonly ReactNode[];
  /**
   * Changes the marks only, not whether the list appears. That depends on `points`: one truthy
   * entry is enough, so `['', null]` draws no list, while `['', 'a']` passes both entries on.
   */
  showBullets?: boolean;
  options: readonly RadioOption<Value>[];
  value?: Value;
  onChange: (value: Value) => void;
  disabled?: boolean;
  error?: string;
  showDivider?: boolean;
  /**
   * Comes after the list's own top margin in the style array, so a margin given here wins.
   */
  pointsContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A question with points to consider, and its answers as buttons. */
export function RadioWithPoints<Value = boolean>({
  label,
  points = [],
  showBullets = true,
  options,
  value,
  onChange,
  disabled,
  error,
  showDivider = true,
  pointsContainerStyle,
  style,
  testID,
}: RadioWithPointsProps<Value>) {
  const styles = useStyles();
  return (
    <View style={style} testID={testID}>
      {showDivider && <ZUIDivider style={styles.divider} />}
      <ZUITextView variant="ML-Wide" color="B01">
        {label}
      </ZUITextView>
      {points.some(Boolean) && (
        <BulletList
          variant="Caption1-Reg"
          lines={points}
          marks={showBullets ? 'bullets' : 'none'}
          style={[styles.points, pointsContainerStyle]}
        />
      )}
      <AnswerButtons
        label={label}
        options={options}
        value={value}
        disabled={disabled}
        error={error}
        onChange={onChange}
      />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  /** From edge to edge. */
  divider: { marginHorizontal: -spacing.s6, marginBottom: spacing.s6 },
  points: { marginTop: spacing.s2 },
}));
