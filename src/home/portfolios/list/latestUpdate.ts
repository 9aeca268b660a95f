import type { Country } from '@/constants/countries';
import { getBrokerageDateString } from '@/localisation/dates';
import type { PortfolioGroup } from '@/store/portfolio/records';

/** When the newest figures of a group were made, on the region's clocks. */
export function getLatestPortfolioUpdateDate(
  group: PortfolioGroup | undefined,
  country: Country,
): string | null {
  const times = Object.values(group?.allPortfolios ?? {})
    .flatMap((bucket) => bucket?.portfolios ?? [])
    .map(({ lastUpdateTimestamp }) => lastUpdateTimestamp)
    .filter(Boolean);
  const [first, ...rest] = times;
  if (!first) return null;
  const latest = rest.reduce((newest, time) => (time > newest ? time : newest), first);
  return getBrokerageDateString(latest, country, 'h:mm A z, D MMM YYYY');
}
