/*
 * Collects the title, text and analytics name of each information pop-up from the translations.
 * The whole record is built on each call and the caller picks an entry by key. Only the cash
 * disclaimer depends on the optional arguments.
 */
import { getDate } from '@/localisation/dates';
import { interpolate } from '@/localisation/interpolate';
import type { Translations } from '@/localisation/strings';

export interface Information {
  modalTitle: string;
  modalInformation: string;
  /**
   * Logged as a label, so it is fixed and not translated.
   */
  analyticsEventType: string;
}

export type InformationKey = 'currentValue' | 'projectedAmount' | 'compositionCashDisclaimer';

/** What the information pop-ups of a portfolio's details say. */
export function tooltipsDataMap(
  { portfolio, portfolio_data_screen: { composition_card } }: Translations,
  isIncomePortfolio = false,
  fundingRealisationDate?: string,
  settlementDuration?: string,
): Record<InformationKey, Information> {
  const date = getDate(fundingRealisationDate);
  // The fallback for the cash disclaimer. The settlement text needs both a date and a duration;
  // with a duration alone, this one is shown.
  const usualWait = isIncomePortfolio
    ? composition_card.income_composition_cash_disclaimer_text
    : composition_card.composition_cash_disclaimer_text;
  return {
    currentValue: {
      modalTitle: portfolio.currentValue,
      modalInformation: portfolio.currentValueInformation,
      analyticsEventType: 'current_value',
    },
    projectedAmount: {
      modalTitle: portfolio.projectedAmount,
      modalInformation: portfolio.projectedAmountInformation,
      analyticsEventType: 'projected_amount',
    },
    compositionCashDisclaimer: {
      modalTitle: composition_card.disclaimer_modal_caption,
      modalInformation:
        date && settlementDuration
          ? interpolate(portfolio.settlementInformation, { date, duration: settlementDuration })
          : usualWait,
      analyticsEventType: 'composition_cash_disclaimer',
    },
  };
}
