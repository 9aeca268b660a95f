import { makeStyles } from '@/ui/theme/useTheme';

/** Of every card in a carousel. Large type may make them higher. */
export const useCardFrame = makeStyles(({ radius, spacing }) => ({
  card: {
    width: 200,
    minHeight: 264,
    padding: spacing.s3,
    overflow: 'hidden',
    borderRadius: radius.m,
  },
}));
