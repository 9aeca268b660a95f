import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { type IconSource, ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPrefixToID } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface LocaleOptionProps {
  name: string;
  icon?: IconSource;
  isSelected: boolean;
  onPress: () => void;
}

export function LocaleOption({ name, icon, isSelected, onPress }: LocaleOptionProps) {
  const styles = useStyles();
  return (
    <AnimatedRipple
      role="radio"
      aria-label={undefined}
      aria-checked={isSelected}
      testID={addPrefixToID(name)}
      showRipple={false}
      throttleTime={0}
      style={styles.option}
      onPress={onPress}
    >
      <ZUIIcon source={icon} size={20} />
      <ZUITextView color={isSelected ? 'B07' : 'B02'} style={isSelected && styles.selected}>
        {name}
      </ZUITextView>
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  option: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  selected: { textDecorationLine: 'underline' },
}));
