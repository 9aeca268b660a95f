import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Check } from '@/forms-charts/icons/Check';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { ZUITouchableRipple } from '@/ui/press/ZUITouchableRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface MenuOptionProps {
  label: string;
  isChosen: boolean;
  disabled?: boolean;
  onPress: () => void;
  /** Before the label. */
  icon?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  labelTestID?: string;
}

/** An answer in a sheet with a search box. */
export function MenuOption({
  label,
  isChosen,
  disabled,
  onPress,
  icon,
  style,
  testID,
  labelTestID,
}: MenuOptionProps) {
  const styles = useStyles();
  const isTextLarge = useLargeText();
  return (
    <ZUITouchableRipple
      role="radio"
      aria-label={label}
      aria-checked={isChosen}
      testID={testID}
      disabled={disabled}
      scaleOnPress={false}
      throttleTime={0}
      style={[styles.option, style]}
      onPress={onPress}
    >
      {icon}
      <ZUITextView
        testID={labelTestID}
        // A word may be longer than the line.
        adjustsFontSizeToFit={isTextLarge}
        variant="Body2-Reg"
        color={isChosen ? 'B07' : 'B01'}
        style={styles.label}
      >
        {label}
      </ZUITextView>
      {isChosen && <ZUIIcon source={Check} size={16} color="B07" />}
    </ZUITouchableRipple>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  option: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingVertical: spacing.s2,
    // Inside, since the list cuts off what lies outside.
    outlineOffset: -2,
  },
  label: { flex: 1, minWidth: 0 },
}));
