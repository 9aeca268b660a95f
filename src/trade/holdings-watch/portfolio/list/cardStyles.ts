/*
 * Holds the styles shared by the parts of a portfolio card: the main row, the expand control and
 * the nested options. The sizes depend on one another through LOGO_SIZE, so a change to it moves
 * all three.
 */
import { Platform } from 'react-native';

import { makeStyles } from '@/ui/theme/useTheme';

/** The width of the logo, and of the expand control under it */
export const LOGO_SIZE = 32;

/** Told that nothing reaches out of a card, a browser paints only the one that changed. */
const contained: object | undefined = Platform.select({ web: { contain: 'content' } });

/**
 * The rule lines up with the middle of the logo. Half of 32 is 16, so the options start at s4 +
 * 16, the logo's centre; the rule is 2 wide and pulled back by 1, which leaves 1 on either side of
 * that centre. On native platforms contained is undefined and spreads nothing.
 */
export const useCardStyles = makeStyles(({ colors, fonts, radius, spacing }) => ({
  card: { borderBottomWidth: 1, borderBottomColor: colors.materialOutlineVariant, ...contained },
  main: {
    flexDirection: 'row',
    gap: spacing.s3,
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s3,
    outlineOffset: -2,
  },
  logo: { marginTop: spacing.s1, borderRadius: radius.max },
  lines: { flex: 1, gap: 2 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: spacing.s2,
  },
  wraps: { flexWrap: 'wrap' },
  shrinks: { flexShrink: 1 },
  figure: fonts.figures,

  expand: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingHorizontal: spacing.s4,
    minHeight: 44,
    marginTop: -spacing.s2,
    outlineOffset: -2,
  },
  expandBox: {
    width: LOGO_SIZE,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.neutralOutlineVariant,
    borderRadius: radius.s,
  },
  options: {
    flexDirection: 'row',
    paddingLeft: spacing.s4 + LOGO_SIZE / 2,
    backgroundColor: colors.neutralContainerLow,
  },
  rule: {
    width: 2,
    marginLeft: -1,
    marginVertical: spacing.s3,
    backgroundColor: colors.primaryFixedDim,
  },
  option: { gap: 2, padding: spacing.s3, paddingRight: spacing.s4, outlineOffset: -2 },
  announcement: { paddingHorizontal: spacing.s4 },
}));
