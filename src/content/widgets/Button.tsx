import { View } from 'react-native';

import { AnimatedRipple, type AnimatedRippleProps } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface ButtonProps extends Partial<Omit<AnimatedRippleProps, 'children'>> {
  outlined?: boolean;
  /** Nothing but an underlined label. */
  textOnly?: boolean;
  /** The label. */
  children?: string;
}

/** The text button of articles and videos. */
export function Button({
  outlined = false,
  textOnly = false,
  disabled = false,
  children,
  ...rest
}: ButtonProps) {
  const styles = useStyles();
  const label = (
    <ZUITextView
      variant="Sub3-Semi"
      style={[
        styles.text,
        outlined && styles.outlinedText,
        textOnly && styles.plainText,
        disabled && styles.disabledText,
      ]}
    >
      {children}
    </ZUITextView>
  );
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      variant="dark"
      disabled={disabled}
      style={[
        styles.box,
        outlined && styles.outlined,
        textOnly && styles.plain,
        disabled && styles.disabled,
      ]}
      {...rest}
    >
      {textOnly ? <View style={styles.underline}>{label}</View> : label}
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 40,
    paddingHorizontal: spacing.s4,
    borderRadius: 8,
    backgroundColor: colors.B07,
  },
  outlined: { borderWidth: 1, borderColor: colors.B07, backgroundColor: 'transparent' },
  plain: { backgroundColor: 'transparent' },
  disabled: { backgroundColor: colors.B01 },
  text: { color: colors.W01 },
  outlinedText: { color: colors.B07 },
  plainText: { color: colors.R02 },
  disabledText: { color: colors.B02 },
  underline: { borderBottomWidth: 1, borderBottomColor: colors.R02 },
}));
