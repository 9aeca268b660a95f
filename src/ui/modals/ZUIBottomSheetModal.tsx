import { makeStyles } from '@/ui/theme/useTheme';

import { AnimatedModal } from './AnimatedModal';
import type { ZUIModalProps } from './ZUIModal';

/** The first generation's sheet with room to breathe. It never covers the upper end of the screen. */
export function ZUIBottomSheetModal({
  isVisible = false,
  modalAnimation = 'slide',
  modalStyle,
  style,
  ...rest
}: ZUIModalProps) {
  const styles = useStyles({ theme: rest.theme });
  return (
    <AnimatedModal
      {...rest}
      isVisible={isVisible}
      modalAnimation={modalAnimation}
      modalStyle={styles.area}
      style={[modalStyle, styles.inner]}
      surfaceStyle={[styles.surface, style]}
    />
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  area: { justifyContent: 'flex-end' },
  inner: { paddingTop: '25%', justifyContent: 'flex-end' },
  surface: {
    backgroundColor: colors.G01,
    borderRadius: 0,
    borderTopLeftRadius: radius.xl,
    borderTopRightRadius: radius.xl,
    marginHorizontal: 0,
    padding: spacing.s6,
    paddingBottom: spacing.s8,
  },
}));
