import { useState } from 'react';

import {
  currencySign,
  extractNumberFromString,
  formatAmountValue,
  formatNumberWithCommas,
} from '@/localisation/amounts';
import { useLocale } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useCatalogueEntry } from '@/wealth/create/confirm/useCatalogueEntry';

export interface DividendProps {
  caption: string;
  value: string;
  /** Of the tooltip button. */
  onPress: () => void;
}

const EXAMPLE_AMOUNT = 100_000;

/** The catalogue's payout target and what it comes to each month. One explanation is open at a time. */
export function useMonthlyPayout(type: string) {
  const { strings, defaultCurrency } = useLocale();
  const texts = strings.select_portfolio_popup_tabs.monthly_payout_content;
  const [explanation, setExplanation] = useState<string>();
  const explain = (text: string) => () => setExplanation(text === explanation ? undefined : text);
  const target = useCatalogueEntry(type).entry?.monthlyPayoutTarget;
  const rate = target && extractNumberFromString(target.value);
  const sign = currencySign[defaultCurrency];
  const amount = sign + formatNumberWithCommas(EXAMPLE_AMOUNT);

  const figures: DividendProps[] =
    target && rate !== undefined
      ? [
          {
            caption: target.label,
            value: `${rate}${strings.portfolio_data_screen.fd_returns.pa_percent_text}`,
            onPress: explain(texts.target_info_text),
          },
          {
            caption: interpolate(texts.example_caption, { amount }),
            value: sign + formatAmountValue((EXAMPLE_AMOUNT * rate) / 1200),
            onPress: explain(interpolate(texts.example_info_text, { amount })),
          },
        ]
      : [];
  return { texts, figures, explanation, explainPayouts: explain(texts.info_text) };
}
