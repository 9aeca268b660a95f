/*
 * Shows up to two notes under a portfolio's value: the paid-out part of the return, and a pill
 * with the dividend option. The first is mounted for the whole period but fades with the selected
 * day, so moving along the graph does not shift the layout. The pill depends on the portfolio
 * alone.
 */
import { View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { useTranslations } from '@/localisation/context';
import type { Portfolio } from '@/store/portfolio/records';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { DetailTooltip } from '@/wealth/dashboard/portfolio-details/explanations/DetailTooltip';
import { testIds as graphTestIds } from '@/wealth/dashboard/portfolio-details/graph/testIds';
import { RenderBreakWord } from '@/wealth/dashboard/shared/RenderBreakWord';

import { FigureText } from './FigureText';
import { NoteBox } from './NoteBox';
import { portfolioGraphDynamicPillTestIds as ids } from './testIds';

interface DividendNotesProps {
  portfolio: Portfolio;
  /** Something was paid out in the period, and before the selected day. */
  hasPeriodDividend: boolean;
  hasDividend: boolean;
  amount: SharedValue<string>;
}

/** How much of the return was paid out, and what becomes of the portfolio's dividends. */
export function DividendNotes({
  portfolio: { dividendOption, type },
  hasPeriodDividend,
  hasDividend,
  amount,
}: DividendNotesProps) {
  const styles = useStyles();
  const { portfolio: texts, portfolios_tab } = useTranslations();
  // The texts are looked up by option and then by portfolio type. Either step may find nothing,
  // and then there is no pill.
  const options: Partial<Record<string, string>> | undefined =
    dividendOption && portfolios_tab.dividends_payout[dividendOption];
  const option = options?.[type];
  // Fading keeps the note's space, while aria-hidden takes it from screen readers. Its
  // DetailTooltip is unmounted at the same time, so the explanation leaves the sheet; when it
  // returns, it is added at the end.
  const fade = useAnimatedStyle(() => ({ opacity: withTiming(hasDividend ? 1 : 0) }));
  // This return has to stay below the hooks, which must run in the same order on each render.
  if (!hasPeriodDividend && !option) return null;
  return (
    <View style={[styles.notes, hasPeriodDividend && styles.reserved]}>
      {hasPeriodDividend && (
        <Animated.View aria-hidden={!hasDividend} style={fade}>
          {hasDividend && <DetailTooltip field="dividends_paid" />}
          <NoteBox>
            <RenderBreakWord str={`${texts.portfolioReturnSplit} `} />
            <FigureText text={amount} variant="Caption1-Semi" testID={ids.RETURN_PERCENTAGE} />
            <RenderBreakWord str={` ${texts.portfolioDivSplit}`} />
          </NoteBox>
        </Animated.View>
      )}
      {option && (
        <View style={styles.pill}>
          <ZUITextView
            variant="Caption2-Semi"
            color="GR02"
            testID={graphTestIds.DIVIDENT_OPTION_TEXT}
          >
            {option}
          </ZUITextView>
        </View>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  notes: { gap: spacing.s2 },
  reserved: { minHeight: 2 * spacing.s9, paddingTop: spacing.s1 },
  pill: {
    alignSelf: 'flex-start',
    paddingHorizontal: spacing.s2,
    paddingVertical: spacing.s1,
    borderRadius: radius.xl,
    backgroundColor: colors.GR01,
  },
}));
