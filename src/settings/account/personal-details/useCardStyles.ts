import { makeStyles } from '@/ui/theme/useTheme';

/** The white cards of the personal details, and the words above them. */
export const useCardStyles = makeStyles(({ colors, radius, spacing }) => ({
  heading: { marginBottom: spacing.s2 },
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.B05,
    backgroundColor: colors.W02,
  },
}));
