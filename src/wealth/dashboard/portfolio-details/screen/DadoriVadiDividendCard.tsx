import { CURRENCIES } from '@/constants/countries';
import { PORTFOLIO_RETURN_DP_COUNT } from '@/constants/portfolios';
import { formatNumberWithCommas, roundOff } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { getCurrencySign } from '@/localisation/currencySigns';
import { SectionCard, SectionRow } from '@/wealth/dashboard/shared/SectionCard';

/** The dividends of a portfolio on the partner's fund, which pays them in US dollars. */
export function DadoriVadiDividendCard({ dividend }: { dividend?: number | string }) {
  const texts = useTranslations().dadori_vadi_dividend_card;
  const amount = Number(dividend);
  if (!amount) return null;
  const rounded = roundOff(amount, PORTFOLIO_RETURN_DP_COUNT).toFixed(PORTFOLIO_RETURN_DP_COUNT);
  return (
    <SectionCard title={texts.title_text}>
      <SectionRow
        label={texts.received_text}
        value={getCurrencySign(CURRENCIES.USD) + formatNumberWithCommas(rounded)}
      />
    </SectionCard>
  );
}
