import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { useAddFundsNavigation } from '@/shared/funding/useAddFundsNavigation';

/** What the customer was about to fund. */
export interface FundingTarget {
  portfolioId?: number | string;
  product?: ProductEnum;
}

/** Leads to the add-funds page of the same product, and on to its QR code. */
export function useQrCodeFallback(source: string, { portfolioId, product }: FundingTarget) {
  const { returnTo } = useAppNavigation();
  const addBrokerageFunds = useAddFundsNavigation(source);
  return () => {
    if (product === ProductEnum.ACTIVE_TRADING) addBrokerageFunds({ redirectToQRCode: true });
    else returnTo(Routes.ADD_FUNDS, { portfolioId, redirectToQRCode: true });
  };
}
