import { AnimatedRipple, type AnimatedRippleProps } from '@/ui/press/AnimatedRipple';
import { makeStyles, type PartialTheme, type ShadowLevel, useTheme } from '@/ui/theme/useTheme';

interface ZUISurfaceProps extends Omit<AnimatedRippleProps, 'role' | 'aria-label'> {
  role?: AnimatedRippleProps['role'];
  'aria-label'?: string;
  /** How far it floats; most cards have a border instead. */
  elevation?: ShadowLevel;
  theme?: PartialTheme;
}

/** A card. It can be pressed as a whole when it has a handler. */
export function ZUISurface({ elevation = 1, theme, style, ...rest }: ZUISurfaceProps) {
  const { shadows } = useTheme(theme);
  const styles = useStyles({ theme });
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      {...rest}
      style={[styles.surface, { boxShadow: shadows[elevation] }, style]}
    />
  );
}

const useStyles = makeStyles(({ colors, radius }) => ({
  surface: { backgroundColor: colors.W02, borderRadius: radius.s },
}));
