/*
 * Turns the figures of a cash portfolio into labelled texts, in display order. The type picks one
 * of two layouts, or none. Each line is built by `row` or `richRow` as an array of zero or one
 * rows, so spreading them together leaves out missing figures without any checks in the layouts.
 */
import { FLEXI_PORTFOLIO_TYPES_HK, PORTFOLIO_TYPES as T } from '@/constants/portfolios';
import { interpolate } from '@/localisation/interpolate';
import type { Translations } from '@/localisation/tables/en-sg/index';
import type { CashYield } from '@/wealth/catalogue/store/records';

import { knownRows, type ShownRow, withPercent } from './ShownRow';

export interface CashReturnRow extends ShownRow {
  /** The value holds the tag `asterisk` or `SubText`. */
  isRich?: boolean;
}

type Figure = number | string;

/**
 * Zero counts as known here; only null and undefined give an empty array.
 */
const row = (label: string, figure: Figure | undefined, write: (figure: Figure) => string) =>
  knownRows([[label, figure]], write);

/**
 * Marks text that still holds tags, so whoever shows it has to interpret them instead of printing
 * them.
 */
const richRow = (...figures: Parameters<typeof row>): CashReturnRow[] =>
  row(...figures).map((one) => ({ ...one, isRich: true }));

/** How a cash portfolio's projected return comes about. A figure that is missing has no row. */
export function getProjectedReturnsData(
  type: string,
  figures: Partial<CashYield>,
  texts: Translations,
): CashReturnRow[] {
  const { cashPage } = texts.portfolioData;
  const { plova } = texts.landingPages;
  // A fee of 0 reads as the waived text and 0.05 as "0.05%", while an unknown fee has no row and
  // so never looks free.
  const feeRow = (waived: string) =>
    row(cashPage.managementFee, figures.managementFee, (fee) =>
      fee === 0 ? waived : withPercent(fee),
    );

  if (FLEXI_PORTFOLIO_TYPES_HK.some((one) => one === type)) {
    return [
      ...row(cashPage.yield_text, figures.yield, (value) => `${value}%*`),
      ...feeRow(cashPage.free_text),
      ...richRow(cashPage.trailer_text, figures.rebatePercentage, (rebate) =>
        interpolate(cashPage.rebated_text, { rebate }),
      ),
    ];
  }
  // A type in neither group gets no rows, even if its figures are filled.
  if (type !== T.CASH && type !== T.SRS_CASH && type !== T.PLOVA_USD) return [];
  // The rebate has two sources: `T.PLOVA_USD` reads `rebatePercentage`, the other two read
  // `rebates`. A `rebates` that is already text is shown unchanged, and a number goes into a
  // translated pattern.
  return [
    ...row(cashPage.grossProjected, figures.grossReturn, (value) => `${value}% p.a.`),
    ...row(cashPage.fundLevelFee, figures.fundFee, withPercent),
    ...(type === T.PLOVA_USD
      ? row(cashPage.overallRebates, figures.rebatePercentage, withPercent)
      : row(cashPage.overallRebates, figures.rebates, (rebates) =>
          typeof rebates === 'string' ? rebates : interpolate(plova.rebate_text, { rebates }),
        )),
    ...feeRow(plova.free),
    ...richRow(cashPage.projectReturn, figures.projectedReturn, (value) =>
      interpolate(cashPage.project_return_value_text, { value }),
    ),
  ];
}
