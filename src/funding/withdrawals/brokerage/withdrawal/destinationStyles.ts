import { makeStyles } from '@/ui/theme/useTheme';

/** Of the field that says where the money goes. */
export const useDestinationStyles = makeStyles(({ colors, spacing }) => ({
  field: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingVertical: spacing.s2,
    paddingHorizontal: spacing.s3,
    borderWidth: 1,
    borderColor: colors.B06,
    borderRadius: 4,
    backgroundColor: colors.W02,
  },
  text: { flex: 1 },
}));
