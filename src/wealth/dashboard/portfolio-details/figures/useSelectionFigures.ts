/*
 * Follows the graph's selection and turns each selected day into texts and flags. A reaction
 * watches the selection's shared values and passes the day to the React Native thread, where
 * describe does the formatting. The texts go into one shared value, which FigureText can follow
 * without a render, and the flags into React state, which renders only when one of them changes.
 */
import { useState } from 'react';
import {
  type SharedValue,
  useAnimatedReaction,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { shallowEqual } from 'react-redux';

import { PORTFOLIO_RETURN_OPTIONS } from '@/constants/portfolios';
import { getCurrencySymbol } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { getDate } from '@/localisation/dates';
import { interpolate } from '@/localisation/interpolate';
import type { Portfolio } from '@/store/portfolio/records';
import type { GraphSelection } from '@/wealth/dashboard/portfolio-details/graph/selection';
import {
  type GraphSelectionValues,
  readSelection,
} from '@/wealth/dashboard/portfolio-details/graph/selectionValues';

import { type FigureTexts, getFigureTexts, getSelectionFlags } from './figureTexts';

type Texts = FigureTexts &
  Record<'captionText' | 'sinceText' | 'lastUpdateText' | 'protectionEndText', string>;
export type Figures = SharedValue<Texts>;

/**
 * No date gives an empty text instead of a sentence with a gap.
 */
const withDate = (text: string, date?: string | null) =>
  date ? interpolate(text, { date: getDate(date) }) : '';

/** The texts of the selected day as one animated record, so that all of them switch together. */
export function useSelectionFigures(portfolio: Portfolio, selection: GraphSelectionValues) {
  const words = useTranslations().portfolio;
  const latestDate = portfolio.historicalData?.at(-1)?.date;
  const isTimeWeighted = portfolio.portfolioReturnOption === PORTFOLIO_RETURN_OPTIONS.TIME_WEIGHTED;

  const describe = (selected: GraphSelection) => {
    // Only the percentage is replaced; the amount stays, which is why returnType and changeType
    // can differ.
    const day = isTimeWeighted
      ? { ...selected, periodReturnPercentage: selected.periodTimeWeightedReturn }
      : selected;
    const { selectedPointDate: date, isPointSelected } = day;
    // The latest day counts as past once it is touched, so its caption then names the date.
    // Untouched, it is called the current value.
    const isPast = date !== null && (isPointSelected || date !== latestDate);
    return {
      flags: getSelectionFlags(day),
      texts: {
        ...getFigureTexts(day, getCurrencySymbol(portfolio.currency)),
        captionText: isPast ? withDate(words.valueOnText, date) : words.currentValue,
        sinceText: withDate(words.sinceText, day.periodStartDate),
        protectionEndText: getDate(day.selectedProtectionEnd),
        lastUpdateText: isPointSelected
          ? withDate(words.selectedDayText, date)
          : withDate(words.lastUpdatedText, latestDate ?? portfolio.lastUpdateTimestamp),
      },
    };
  };

  // The initialiser runs once, so the first render already has texts and flags before the reaction
  // reports.
  const [first] = useState(() => describe(readSelection(selection)));
  const figures = useSharedValue<Texts>(first.texts);
  const [flags, setFlags] = useState(first.flags);
  /** What is there for the period's last day keeps its room during a drag, or the graph would jump. */
  const [periodFlags, setPeriodFlags] = useState(first.flags);
  /** The last dividend that was more than nothing, for its note to fade out with. */
  const keptDividendText = useSharedValue('');

  const changeTextFn = (day: GraphSelection) => {
    const next = describe(day);
    // Returning the held object lets React skip the render. A shallow comparison is enough, as the
    // flags are plain values.
    const update = (held: typeof flags) => (shallowEqual(held, next.flags) ? held : next.flags);
    setFlags(update);
    // Days touched during a drag never reach periodFlags.
    if (!day.isPointSelected) setPeriodFlags(update);
    // A day without a dividend leaves the kept text untouched.
    if (next.flags.hasDividend) keptDividendText.set(next.texts.dividendPaidOutText);
    figures.set(next.texts);
  };
  // The formatting functions are ordinary JavaScript and not worklets, so the reaction cannot call
  // them itself.
  useAnimatedReaction(
    () => readSelection(selection),
    (day) => scheduleOnRN(changeTextFn, day),
  );

  return { figures, flags, periodFlags, keptDividendText };
}

/** One text of the record. */
export const useFigure = (figures: Figures, name: keyof Texts) =>
  useDerivedValue(() => figures.get()[name]);
