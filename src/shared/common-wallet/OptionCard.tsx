import { View } from 'react-native';

import { ZUIRadioButton } from '@/ui/controls/ZUIRadioButton';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface OptionCardProps {
  title: string;
  caption?: string;
  isSelected: boolean;
  onPress: () => void;
}

/** One way to pay. */
export function OptionCard({ title, caption, isSelected, onPress }: OptionCardProps) {
  const styles = useStyles();
  return (
    <AnimatedRipple
      role="radio"
      aria-label={undefined}
      aria-checked={isSelected}
      throttleTime={0}
      style={[styles.row, isSelected && styles.selected]}
      onPress={onPress}
    >
      <ZUIRadioButton value={title} status={isSelected ? 'checked' : 'unchecked'} />
      <View style={styles.texts}>
        <ZUITextView variant={isSelected ? 'Sub3-Semi' : 'Body2-Reg'}>{title}</ZUITextView>
        {caption && (
          <ZUITextView variant="Caption1-Reg" color="B03">
            {caption}
          </ZUITextView>
        )}
      </View>
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    minHeight: 64,
    paddingHorizontal: spacing.s6,
  },
  selected: { backgroundColor: colors.primaryContainerLow },
  texts: { flex: 1 },
}));
