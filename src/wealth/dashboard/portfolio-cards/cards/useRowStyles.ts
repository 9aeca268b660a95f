import { makeStyles } from '@/ui/theme/useTheme';

/** The lines of a card: one thing at each end. */
export const useRowStyles = makeStyles(({ spacing }) => ({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s3,
  },
  end: { alignItems: 'flex-end' },
}));
