/*
 * Draws a vertical timeline: a column of icon discs joined by lines, with a text beside each disc.
 * The portfolio type picks one of two lists of steps, and the same layout draws either.
 */
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { getIsProtectedPortfolio } from '@/utils/portfolios';
import type { PopupCardProps } from '@/wealth/information/popup/shared/PopupCardProps';

import { PATH_ICONS } from './pathIcons';
import type { Point } from './PointsPanel';
import { useGuaranteedSteps } from './shared/useGuaranteedSteps';

/**
 * Shared by the size of the disc, its radius and the least height of the text, which have to
 * change together.
 */
const DISC = 40;

/** The way of the money through a guaranteed or a protected portfolio, step by step. */
export function GuaranteedReturnsPath({ portfolioType }: PopupCardProps) {
  const styles = useStyles();
  const { deposit, lockIn, bank, maturity } = useGuaranteedSteps();
  const texts = useTranslations().select_portfolio_popup_tabs.protected_content;
  // A protected portfolio gets three steps and the others get four; both begin with the same
  // deposit text. The texts also serve as keys, so no two steps of a list may read the same.
  const steps: Point[] = getIsProtectedPortfolio(portfolioType)
    ? [
        [PATH_ICONS.deposit, deposit],
        [PATH_ICONS.protection, texts.invest_text],
        [PATH_ICONS.payout, texts.withdraw_text],
      ]
    : [
        [PATH_ICONS.deposit, deposit],
        [PATH_ICONS.lockIn, lockIn],
        [PATH_ICONS.bank, bank],
        [PATH_ICONS.payout, maturity],
      ];
  // Each step but the last draws a line below its disc, so four steps have three lines.
  return (
    <View role="list" style={styles.path}>
      {steps.map(([icon, text], index) => (
        <View key={text} role="listitem" style={styles.step}>
          <View style={styles.rail}>
            <View style={styles.disc}>
              <ZUIIcon source={icon} size={20} color="B01" />
            </View>
            {index < steps.length - 1 && <View style={styles.line} />}
          </View>
          <View style={styles.text}>
            <ZUITextView variant="Body2-Reg">{text}</ZUITextView>
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * The steps have no gap between them, and the rail stretches to the height of its step, so the
 * growing line reaches the next disc. `alignSelf` keeps the text at the top instead of stretching
 * it: a single line is thus centred on the 40 high disc, not on the disc and line together.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  path: { padding: spacing.s4 },
  step: { flexDirection: 'row', gap: spacing.s3 },
  rail: { alignItems: 'center' },
  disc: {
    width: DISC,
    height: DISC,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DISC / 2,
    backgroundColor: colors.B06,
  },
  line: { flexGrow: 1, width: 2, minHeight: spacing.s4, backgroundColor: colors.B05 },
  text: { flex: 1, alignSelf: 'flex-start', justifyContent: 'center', minHeight: DISC },
}));
