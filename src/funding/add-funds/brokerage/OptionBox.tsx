import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { addPackage } from '@/ui/testIds';
import { AppText } from '@/ui/text/AppText';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

export const testIds = addPackage({
  OPTIONS: 'options',
  TITLE: 'title',
  OPTION_VIEW: 'option_view',
});

interface OptionBoxProps {
  title: string;
  selected?: boolean;
  onPress: () => void;
}

export function OptionBox({ title, selected = false, onPress }: OptionBoxProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  return (
    <AnimatedRipple
      role="button"
      aria-label={title}
      testID={testIds.OPTION_VIEW}
      style={[styles.box, selected && styles.selected]}
      onPress={onPress}
    >
      <AppText variant="button1" color={selected ? colors.W01 : colors.B01}>
        {title}
      </AppText>
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 50,
    borderWidth: 1,
    borderColor: colors.B05,
    borderRadius: 12,
    backgroundColor: colors.W02,
  },
  selected: { borderColor: colors.B07, backgroundColor: colors.B07 },
}));
