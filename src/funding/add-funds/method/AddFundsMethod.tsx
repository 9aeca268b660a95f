import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';

import { AddFundsMethodContainer } from './page/AddFundsMethodContainer';
import { EGAddFundsMethodContainer } from './page/EGAddFundsMethodContainer';

/** The account details to pay into, on the page that the region has for them. */
export function AddFundsMethod() {
  const { isSG } = useProductAndCountry();
  const params = useParams(Routes.ADD_FUNDS_METHOD);
  // A page that was left open may have thanked for another portfolio's deposit.
  const key = params.portfolio?.id ?? params.portfolioId;
  return isSG ? <EGAddFundsMethod key={key} /> : <AddFundsMethodContainer key={key} {...params} />;
}

function EGAddFundsMethod() {
  return <EGAddFundsMethodContainer {...useParams(Routes.ADD_FUNDS_METHOD)} />;
}
