import { makeStyles } from '@/ui/theme/useTheme';

/** What the two kinds of target have in common. */
export const useFieldStyles = makeStyles(({ spacing }) => ({
  group: { alignItems: 'center', gap: spacing.s2 },
  caption: { textAlign: 'center' },
}));
