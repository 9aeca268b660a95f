import { useLoad } from '@/app/request/useLoad';
import { TierEnum } from '@/constants/account';
import { MANAGEMENT_FEES, TIER_MINIMUMS } from '@/constants/fees';
import { TransitType } from '@/constants/wealth';
import type { OneOvraPricing } from '@/home/store/records';
import { fetchOneOvraPricing } from '@/home/store/thunks';
import { getCommaRemovedNumber } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getPortfolios } from '@/store/portfolio/selectors';
import { getConversionRates, getUserPlan } from '@/store/user/selectors';
import { sum } from '@/utils/decimal';

/** Says so where money that leaves for a bank takes the customer below their tier, and so to a higher fee. */
export function useTierText(amount: string, currency: string): string | undefined {
  const dispatch = useAppDispatch();
  const { general, withdraw_funds_screen: texts } = useTranslations();
  const rates = useAppSelector(getConversionRates);
  const portfolios = useAppSelector(getPortfolios);
  // Who has none pays no fee that goes by it.
  const isEnabled = useAppSelector(getUserPlan) !== undefined;
  const { data } = useLoad<OneOvraPricing>(
    (done, failed) => dispatch(fetchOneOvraPricing(done, failed)),
    { isEnabled, refreshOnFocus: true },
  );
  const worth = data?.topCardData?.netWorth;
  if (!worth) return undefined;

  const home = worth.currency === 'HKD' ? 'HKD' : 'SGD';
  const atHome = (value: number, from: string) =>
    value * (from === home ? 1 : (rates?.[from]?.[home] ?? 0));
  // Until it is sold, what was asked for before is still theirs.
  const asked = portfolios
    .flatMap(({ fundsInTransit = [] }) => fundsInTransit)
    .filter((one) => one.transitType === TransitType.TRANSFER_OUT && !one.isProcessing);
  const leaving = sum([
    atHome(Number(getCommaRemovedNumber(amount)), currency),
    ...asked.map((one) => atHome(one.amount, one.currency)),
  ]).toNumber();
  const tierOf = (value: number) =>
    TIER_MINIMUMS.findLast((one) => value >= one[home])?.tier ?? TierEnum.BLUE;
  const left = tierOf(worth.value - leaving);
  // One that was given for another reason stays.
  if (left === data.tier || tierOf(worth.value) !== data.tier) return undefined;
  return interpolate(texts.lower_tier_text, {
    tier: general.tiers[left],
    fee: MANAGEMENT_FEES[left].managed,
    now: MANAGEMENT_FEES[data.tier].managed,
  });
}
