import type { ReactNode } from 'react';
import type { StyleProp, TouchableOpacityProps, ViewStyle } from 'react-native';

import { ThrottleButton } from '@/ui/press/ThrottleButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { legacyColors } from '@/ui/theme/legacyColors';
import { makeStyles } from '@/ui/theme/useTheme';

interface ButtonProps extends Omit<TouchableOpacityProps, 'children' | 'style'> {
  filled?: boolean;
  outlined?: boolean;
  children: ReactNode;
  opacity?: number;
  customStyle?: StyleProp<ViewStyle>;
  buttonColor?: string;
  textColor?: string;
  borderColor?: string;
}

/** The button of the account creation. */
export function Button({
  filled = false,
  outlined = false,
  children,
  opacity,
  customStyle,
  buttonColor,
  textColor,
  borderColor,
  ...rest
}: ButtonProps) {
  const styles = useStyles();
  return (
    <ThrottleButton
      // Phones don't hear of `role` from what this stands on.
      accessibilityRole="button"
      {...rest}
      style={[
        styles.button,
        filled && { backgroundColor: buttonColor },
        outlined && { backgroundColor: 'transparent', borderWidth: 1, borderColor },
        opacity !== undefined && { opacity },
        customStyle,
      ]}
    >
      <ZUITextView
        variant="Sub3-Semi"
        style={[
          styles.label,
          outlined && { color: borderColor },
          filled && textColor !== undefined && { color: textColor },
        ]}
      >
        {children}
      </ZUITextView>
    </ThrottleButton>
  );
}

const useStyles = makeStyles(({ radius }) => ({
  button: {
    minHeight: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.s,
    backgroundColor: legacyColors.CHATHAMS_BLUE,
  },
  label: { color: legacyColors.WHITE, letterSpacing: 1.2 },
}));
