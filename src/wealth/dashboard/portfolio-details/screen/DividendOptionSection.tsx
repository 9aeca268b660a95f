import { PortfolioStatusEnum } from '@/store/portfolio/constants';
import { SelectDividendPayoutOption } from '@/wealth/guaranteed-cash/payout/SelectDividendPayoutOption';

import type { ChangingSectionProps } from './sectionProps';

/** For portfolios that earn dividends. */
export function DividendOptionSection(props: ChangingSectionProps) {
  const { dividendOption, status } = props.portfolio;
  if (!dividendOption || status === PortfolioStatusEnum.DORMANT) return null;
  return <SelectDividendPayoutOption {...props} />;
}
