/*
 * Turns a plotted graph into one sentence of text. The first and last points give the period and
 * the change, the plot's own extremes give the lowest and highest values, and all of these are
 * formatted into a summary before a template for the language puts them together. The templates
 * decide which parts to leave out, by looking for empty texts.
 */
import { type Language, LANGUAGES } from '@/constants/countries';
import { get2PlaceDecimalNumber } from '@/localisation/amounts';
import { getDate } from '@/localisation/dates';

import { formatValue } from './formatValue';
import type { GraphPathResult } from './graphPath';
import { type DataConfig, readNumber, readText } from './types';

interface Summary {
  /** Texts of the first and the last date, where the points have some. */
  from: string;
  to: string;
  start: string;
  end: string;
  /** Without a sign. */
  percent: string;
  direction: 'up' | 'down' | 'level';
  lowest: string;
  highest: string;
}

/**
 * Missing parts must be empty strings: `&&` then yields the empty string itself, which vanishes in
 * the template, where `undefined` would be written out as a word.
 */
const sentences = {
  [LANGUAGES.ENGLISH]: ({ from, to, start, end, percent, direction, lowest, highest }) => {
    const period = from && to && ` from ${from} to ${to}`;
    // "unchanged" still depends on `percent` having a text. From 4 to 4 it is "0", which as a
    // string is truthy, so the clause is kept.
    const change = direction === 'level' ? 'unchanged' : `${direction} ${percent} per cent`;
    return `Graph${period}: from ${start} to ${end}${percent && `, ${change}`}, lowest ${lowest}, highest ${highest}.`;
  },
  [LANGUAGES.CHINESE]: ({ from, to, start, end, percent, direction, lowest, highest }) => {
    const period = from && to && `${from} 至 ${to} 的`;
    const change = { up: `上升 ${percent}%`, down: `下跌 ${percent}%`, level: '沒有變動' }[
      direction
    ];
    return `${period}走勢圖：由 ${start} 至 ${end}${percent && `，${change}`}，最低 ${lowest}，最高 ${highest}。`;
  },
} satisfies Record<Language, (summary: Summary) => string>;

/**
 * Only the beginning has to match, so a date followed by a time is converted as well. Other texts,
 * the empty one included, pass through as they are.
 */
const isDay = /^\d{4}-\d{2}-\d{2}/;
const toDateText = (text: string) => (isDay.test(text) ? getDate(text) : text);

/** A graph in one sentence, for those who can't see it. */
export function describeGraph(
  { plottedPoints, minMax }: Pick<GraphPathResult, 'plottedPoints' | 'minMax'>,
  { value, displayDate }: DataConfig,
  language: Language,
): string | undefined {
  const [first, last] = [plottedPoints[0]?.point, plottedPoints.at(-1)?.point];
  // The plot has no extremes when none of its points has a value, and then there is nothing to
  // describe.
  if (!minMax) return undefined;
  const [start, end] = [readNumber(first, value), readNumber(last, value)];
  // From 4 to 3 this is -1: the sign chooses "down", and its size over the start gives 25 per
  // cent.
  const change = end - start;
  return sentences[language]({
    from: toDateText(readText(first, displayDate)),
    to: toDateText(readText(last, displayDate)),
    start: formatValue(start),
    end: formatValue(end),
    // A share of nothing or of a loss says nothing.
    percent: start > 0 ? String(get2PlaceDecimalNumber((Math.abs(change) / start) * 100)) : '',
    direction: change === 0 ? 'level' : change > 0 ? 'up' : 'down',
    lowest: formatValue(readNumber(minMax.min.point, value)),
    highest: formatValue(readNumber(minMax.max.point, value)),
  });
}
