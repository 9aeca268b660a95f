import { getScreenParams } from '@/app/navigation/navigation';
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
  const { navigate, getState } = useAppNavigation();
  const addBrokerageFunds = useAddFundsNavigation(source);
  return () => {
    if (product === ProductEnum.ACTIVE_TRADING) addBrokerageFunds({ redirectToQRCode: true });
    else
      navigate(Routes.ADD_FUNDS, {
        ...getScreenParams(getState().routes, Routes.ADD_FUNDS),
        portfolioId,
        redirectToQRCode: true,
      });
  };
}
