import { makeStyles } from '@/ui/theme/useTheme';

/** A name and its figures: side by side where there is room, and where text is large one above the other. */
export const useSplit = makeStyles(({ growLength }) => ({
  row: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: 12,
    rowGap: 4,
  },
  /** What gives way; beside it stands what keeps its width. */
  start: { flexGrow: 1, flexShrink: 1, flexBasis: growLength(96) },
}));
