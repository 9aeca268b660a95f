import { makeStyles } from '@/ui/theme/useTheme';

/** The white cards of the personal details, and the words above them. */
export const useCardStyles = makeStyles(({ card, spacing }) => ({
  heading: { marginBottom: spacing.s2 },
  card: {
    ...card,
    overflow: 'hidden',
  },
}));
