import { useState } from 'react';

import { CURRENCIES } from '@/constants/countries';
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { formatNumberWithCommas } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { getCurrencySign } from '@/localisation/currencySigns';
import { interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { getCashProjectedReturn } from '@/wealth/catalogue/store/selectors';

import {
  BANK_RATE,
  getActualValue,
  getInvestmentReturn,
  LAST_POSITION,
  START_POSITION,
} from './usdPot';

const inDollars = (amount: number) =>
  getCurrencySign(CURRENCIES.USD) + formatNumberWithCommas(amount);

/** The calculator's slider and its lines. The result follows both the amount and the rate. */
export function useUsdPot() {
  const texts = useTranslations().portfolio_data_screen.plova_usd_calc;
  const [position, setPosition] = useState(START_POSITION);
  const projectedReturn =
    useAppSelector((state) => getCashProjectedReturn(state, PORTFOLIO_TYPES.PLOVA_USD)) ?? 0;
  const amount = getActualValue(position);
  return {
    invested: {
      caption: texts.investment_text,
      amount: inDollars(amount),
      note: interpolate(texts.project_return_onb_text, { projectedReturn }),
    },
    projected: {
      caption: texts.you_will_get_text,
      amount: inDollars(getInvestmentReturn(amount, projectedReturn)),
      note: interpolate(texts.versus_saving_onb_text, {
        amount: inDollars(getInvestmentReturn(amount, BANK_RATE)),
      }),
    },
    disclaimer: interpolate(texts.disclaimer_section.disclaimer_text, { bankRate: BANK_RATE }),
    slider: {
      'aria-label': texts.investment_text,
      'aria-valuetext': inDollars(amount),
      min: 0,
      max: LAST_POSITION,
      stepSize: 1,
      value: START_POSITION,
      supportBidirectionalUpdate: false,
      onValueChange: setPosition,
    },
  };
}
