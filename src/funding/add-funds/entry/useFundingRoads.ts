import { useEffect, useEffectEvent } from 'react';

import { toRouteCallback } from '@/app/navigation/RouteCallback';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { CURRENCIES } from '@/constants/countries';
import { Routes } from '@/constants/routes';
import { FundMethodKey } from '@/funding/add-funds/method/tables/methodKeys';
import type { AddFundsMethodParams } from '@/funding/add-funds/params';
import type { EgiroPayload } from '@/funding/recurring/egiro/EgiroProvider';
import { toFundMethod } from '@/funding/recurring/egiro/funding/paymentCategories';
import type { FundingChoice } from '@/funding/recurring/egiro/funding/useFundingChoice';

interface Roads {
  choice: FundingChoice;
  methodParams: AddFundsMethodParams;
  egiroTarget?: EgiroPayload;
  /** eGIRO didn't work out: the QR code takes this page's place. */
  redirectToQRCode?: boolean;
  /** The way out of the page, unless that is one page back. */
  leave?: () => void;
}

/** Leads on from an add-funds page: to the collection from a linked account, or to the details of a transfer. */
export function useFundingRoads({
  choice,
  methodParams,
  egiroTarget,
  redirectToQRCode,
  leave,
}: Roads) {
  const { push, replace } = useAppNavigation();

  const showQrCode = useEffectEvent(() =>
    replace(Routes.ADD_FUNDS_METHOD, {
      ...methodParams,
      selectedCurrency: CURRENCIES.SGD,
      selectedPaymentMethod: FundMethodKey.PAYNOW,
      onLeave: leave && toRouteCallback(leave),
    }),
  );
  useEffect(() => {
    if (redirectToQRCode) showQrCode();
  }, [redirectToQRCode]);

  const { mandateId, currency, option: chosen } = choice;
  const navigateToAddFundsMethod = (option = chosen) => {
    if (mandateId) push(Routes.ADD_EGIRO_FUND, { mandateId, ...egiroTarget });
    else if (option)
      push(Routes.ADD_FUNDS_METHOD, {
        ...methodParams,
        selectedCurrency: currency,
        selectedPaymentMethod: toFundMethod(option),
      });
  };
  return { navigateToAddFundsMethod };
}
