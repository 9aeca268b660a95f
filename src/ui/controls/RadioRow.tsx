import { View } from 'react-native';

import { ZUIRadioButton, type ZUIRadioButtonProps } from './ZUIRadioButton';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface RadioRowProps {
  title: string;
  caption?: string;
  isSelected: boolean;
  disabled?: boolean;
  onPress: () => void;
  testID?: string;
  titleTestID?: string;
  radioProps?: Pick<ZUIRadioButtonProps, 'borderWidth' | 'testID'>;
}

/** One of the answers in a list or a sheet. */
export function RadioRow({
  title,
  caption,
  isSelected,
  disabled = false,
  onPress,
  testID,
  titleTestID,
  radioProps,
}: RadioRowProps) {
  const styles = useStyles();
  return (
    <AnimatedRipple
      role="radio"
      aria-label={[title, caption].filter(Boolean).join(', ')}
      aria-checked={isSelected}
      disabled={disabled}
      scaleOnPress={false}
      throttleTime={0}
      testID={testID}
      style={[styles.row, isSelected && styles.selected]}
      onPress={onPress}
    >
      <ZUIRadioButton
        value={title}
        disabled={disabled}
        status={isSelected ? 'checked' : 'unchecked'}
        {...radioProps}
      />
      <View style={styles.texts}>
        <ZUITextView
          testID={titleTestID}
          variant={isSelected ? 'Sub3-Semi' : 'Body2-Reg'}
          color={disabled ? 'B04' : 'B01'}
        >
          {title}
        </ZUITextView>
        {Boolean(caption) && (
          <ZUITextView variant="Caption1-Reg" color={disabled ? 'B04' : 'B03'}>
            {caption}
          </ZUITextView>
        )}
      </View>
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingVertical: spacing.s2,
    paddingHorizontal: spacing.s3,
    borderRadius: radius.s,
    outlineOffset: -2,
  },
  selected: { backgroundColor: colors.primaryContainerLow },
  texts: { flex: 1 },
}));
