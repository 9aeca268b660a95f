/*
 * Gives tables one look: a rounded frame that clips its rows, and a cell's text style chosen by
 * whether it is a heading.
 */
import { makeStyles } from '@/ui/theme/useTheme';

/** What the table of rates and that of the payouts share. */
export const useTableStyles = makeStyles(({ colors, radius }) => ({
  frame: {
    borderWidth: 1,
    borderColor: colors.materialOutlineVariant,
    borderRadius: radius.m,
    backgroundColor: colors.materialSurfaceBright,
    overflow: 'hidden',
  },
  heading: { backgroundColor: colors.neutralContainer },
  divided: { borderTopWidth: 1, borderColor: colors.materialOutlineVariant },
}));

/**
 * The constant assertions keep the literal names, which a plain string type would lose.
 */
export const getCellLook = (isHeading: boolean) =>
  isHeading
    ? ({ variant: 'Body-Bolder-Sm', color: 'materialOnSurfaceVariant' } as const)
    : ({ variant: 'Body-Regular-Sm', color: 'materialOnSurface' } as const);
