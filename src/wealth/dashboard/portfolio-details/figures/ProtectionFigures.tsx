/*
 * Connects the record of selected-day texts to ProtectedDataPoints. Each text becomes its own
 * derived value, while the flags, which are plain props, decide what is shown or hidden.
 */
import { StyleSheet } from 'react-native';

import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import type { Portfolio } from '@/store/portfolio/records';

import type { SelectionFlags } from './figureTexts';
import { ProtectedDataPoints } from './ProtectedDataPoints';
import { type Figures, useFigure } from './useSelectionFigures';

interface ProtectionFiguresProps {
  portfolio: Portfolio;
  figures: Figures;
  flags: SelectionFlags;
}

/** The protection of the selected day. A level that the day lacks leaves its place empty. */
export function ProtectionFigures({ portfolio, figures, flags }: ProtectionFiguresProps) {
  // All six hooks run on every render, even for a text that the flags then leave out, as hooks
  // must not be conditional.
  const cap = useFigure(figures, 'selectedCapValue');
  const buffer = useFigure(figures, 'selectedBufferValue');
  const kickIn = useFigure(figures, 'selectedBufferKickin');
  const bufferAmount = useFigure(figures, 'bufferTooltipAmount');
  const protectedAmount = useFigure(figures, 'protectedTooltipAmount');
  const end = useFigure(figures, 'protectionEndText');
  // Either the type or the theme is enough to make a portfolio downside-protected.
  return (
    <ProtectedDataPoints
      isDownsideProtectedPortfolio={[portfolio.type, portfolio.theme].includes(
        PORTFOLIO_TYPES.DOWNSIDE_PROTECTED,
      )}
      currUpsideCap={cap}
      bufferValueString={buffer}
      bufferKickinString={kickIn}
      bufferAmountAnimatedString={bufferAmount}
      protectedAmountAnimatedString={protectedAmount}
      endAnimatedString={flags.hasProtectionEnd ? end : undefined}
      capDataStyle={!flags.hasCap && styles.hidden}
      bufferKickinDataStyle={!flags.hasKickIn && styles.hidden}
    />
  );
}

/**
 * Opacity keeps the hidden point's width in the row, so its neighbours stay put when a level comes
 * or goes.
 */
const styles = StyleSheet.create({ hidden: { opacity: 0 } });
