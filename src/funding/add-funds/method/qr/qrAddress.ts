import { ApiUrls } from '@/constants/endpoints';
import { interpolate } from '@/localisation/interpolate';

const WEB_GENERATOR = '/qr-generator?vertical={{product}}&refcode={{referenceCode}}';

export interface QrPayment {
  /** The generator's word for it: "wealth" or "trade". */
  product?: string;
  referenceCode?: string;
  amount?: number | string;
}

/** `date` keeps the picture of an earlier visit from being reused. */
export function getQrAddress(
  { product = '', referenceCode = '', amount }: QrPayment,
  { host, isFromBackend, date }: { host: string; isFromBackend: boolean; date: number },
) {
  const path = interpolate(isFromBackend ? ApiUrls.QR_DEPOSIT : WEB_GENERATOR, {
    product: encodeURIComponent(product),
    referenceCode: encodeURIComponent(referenceCode),
  });
  const sum = amount === undefined ? '' : `&amount=${encodeURIComponent(amount)}`;
  return `${host}${path}${sum}&date=${date}`;
}
