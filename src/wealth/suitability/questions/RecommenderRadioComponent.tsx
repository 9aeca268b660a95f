/*
 * Draws a question as a row of chips of which one at most is chosen. The choice is held here and
 * reported through onChange; the parent can't set or clear it except by mounting the component
 * anew. The chips hold no state and only show what they are told.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { RadioGroup } from '@/ui/controls/RadioGroup';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface RecommenderRadioProps<Id> {
  /** No two have the same title. */
  config: readonly { id: Id; title: string }[];
  /**
   * Also names the group for screen readers; without it no caption is drawn.
   */
  label?: string;
  onChange: (id: Id) => void;
}

/** A row of chips. It starts with none chosen, whatever the form holds. */
export function RecommenderRadioComponent<Id>({
  config,
  label,
  onChange,
}: RecommenderRadioProps<Id>) {
  const styles = useStyles();
  // Compared with === against each id, so ids that are objects must keep their identity between
  // renders, and an id of undefined would look chosen from the start.
  const [selected, setSelected] = useState<Id>();
  return (
    <View style={styles.question}>
      {Boolean(label) && <ZUITextView variant="Caption1-Semi">{label}</ZUITextView>}
      <RadioGroup aria-label={label} style={styles.chips}>
        {config.map(({ id, title }) => (
          <RecommenderSelector
            key={title}
            title={title}
            isSelected={id === selected}
            onPress={() => {
              setSelected(id);
              // Also called when the chosen chip is pressed again; there is no way to unchoose.
              onChange(id);
            }}
          />
        ))}
      </RadioGroup>
    </View>
  );
}

interface SelectorProps {
  title: string;
  isSelected: boolean;
  onPress: () => void;
}

function RecommenderSelector({ title, isSelected, onPress }: SelectorProps) {
  const styles = useStyles();
  return (
    <AnimatedRipple
      role="radio"
      aria-label={title}
      aria-checked={isSelected}
      throttleTime={0}
      style={[styles.chip, isSelected && styles.selected]}
      onPress={onPress}
    >
      <ZUITextView variant="Sub3-Semi" color={isSelected ? 'primaryOnPrimary' : 'B03'}>
        {title}
      </ZUITextView>
    </AnimatedRipple>
  );
}

/**
 * A radius of 22 is half the minimum height of 44, which makes the ends of a chip fully round.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  question: { gap: spacing.s3 },
  chips: { flexDirection: 'row', gap: spacing.s3 },
  chip: {
    minWidth: 88,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.s4,
    borderRadius: 22,
    backgroundColor: colors.B06,
  },
  selected: { backgroundColor: colors.primaryPrimary },
}));
