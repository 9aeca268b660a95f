import { makeStyles } from '@/ui/theme/useTheme';

/** What the pages of a transfer plan have in common. */
export const usePageStyles = makeStyles(({ colors, growLength, spacing }) => ({
  fill: { flexGrow: 1, flexShrink: 1, flexBasis: growLength(96) },
  paper: { backgroundColor: colors.materialContainerLow },
  content: { padding: spacing.s4, gap: spacing.s4 },
  group: { gap: spacing.s2 },
  sheetButtons: { marginTop: spacing.s6, gap: spacing.s2 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.s3 },
  card: {
    padding: spacing.s4,
    gap: spacing.s3,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.materialOutlineVariant,
    backgroundColor: colors.materialSurfaceBright,
  },
}));
