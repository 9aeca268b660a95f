import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { useFundingExit } from '@/funding/add-funds/entry/useFundingExit';
import { useAppSelector } from '@/store/hooks';
import { getPortfolio } from '@/store/portfolio/selectors';

import { SRSAddFunds } from './SRSAddFunds';

/** Follows the creation of an SRS portfolio. */
export function SRSAddFundsScreen() {
  const { portfolioId, portfolioType, ...origin } = useParams(Routes.SRS_ADD_FUNDS);
  const leave = useFundingExit({ ...origin, portfolioType });
  // The new record may not be loaded yet.
  const currency = useAppSelector((state) => getPortfolio(state, portfolioId)?.currency);
  return <SRSAddFunds portfolio={{ id: Number(portfolioId), currency }} onBackPress={leave} />;
}
