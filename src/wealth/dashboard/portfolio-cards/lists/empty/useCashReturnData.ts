import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import {
  getFlexiReturns,
  getPlovaGuaranteedReturn,
} from '@/wealth/catalogue/store/contentSelectors';

export interface CashReturnData {
  /** Percent */
  maxFlexiReturn?: number;
  maxGuaranteedReturn?: number;
  /** From the shortest term to the longest */
  guaranteedMonths?: string;
}

const defaultRateOf = ({
  maturityRateMapping,
  defaultMaturityPeriod = '',
}: ReturnType<typeof getPlovaGuaranteedReturn>) =>
  maturityRateMapping[defaultMaturityPeriod]?.value ?? 0;

/** The best that cash earns in Singapore's catalogue. */
export function useCashReturnData(): CashReturnData {
  const { isSG } = useProductAndCountry();
  const texts = useTranslations().portfolio.guaranteed_portfolio_returns;
  const flexi = useAppSelector((state) => getFlexiReturns(state));
  const sgd = useAppSelector((state) =>
    getPlovaGuaranteedReturn(state, PORTFOLIO_TYPES.PLOVA_GUARANTEED_SGD),
  );
  const usd = useAppSelector((state) =>
    getPlovaGuaranteedReturn(state, PORTFOLIO_TYPES.PLOVA_GUARANTEED_USD),
  );
  if (!isSG) return {};
  const terms = Object.values(sgd.maturityRateMapping).map(({ lockInPeriod }) => lockInPeriod);
  return {
    maxFlexiReturn: flexi.length > 0 ? Math.max(...flexi) : undefined,
    maxGuaranteedReturn: Math.max(defaultRateOf(sgd), defaultRateOf(usd)),
    guaranteedMonths:
      terms.length > 0
        ? interpolate(texts.lockin_term_text, {
            low: Math.min(...terms),
            high: Math.max(...terms),
            month: terms.length === 1 ? texts.month_text : texts.months_text,
          })
        : '',
  };
}
