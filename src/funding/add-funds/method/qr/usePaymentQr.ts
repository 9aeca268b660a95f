import { useState } from 'react';

import { getClientHeaders } from '@/app/request/client';
import { getBaseApiUrls } from '@/app/request/urls/selectors';
import { MetaFlags } from '@/constants/flags';
import { bearer } from '@/constants/headers';
import { useTranslations } from '@/localisation/context';
import { saveFile } from '@/services/documents';
import { useAppSelector } from '@/store/hooks';
import { getAccessToken, selectAccountConfigFeature } from '@/store/user/selectors';

import { getQrAddress, type QrPayment } from './qrAddress';

export type SaveOutcome = 'saved' | 'failed' | 'denied';
export type PaymentQr = ReturnType<typeof usePaymentQr>;

/** The PayNow code of a payment: where its picture comes from, how far it is, and how to save it. */
export function usePaymentQr(payment: QrPayment) {
  const { general } = useTranslations();
  const { backend, web } = useAppSelector(getBaseApiUrls);
  const token = useAppSelector(getAccessToken);
  const isFromBackend = useAppSelector((state) =>
    Boolean(selectAccountConfigFeature(state, MetaFlags.PAYNOW_QR_V2)),
  );
  const [date, setDate] = useState(() => Date.now());
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed'>('loading');

  const uri = getQrAddress(payment, { host: isFromBackend ? backend : web, isFromBackend, date });
  const headers = isFromBackend ? { ...getClientHeaders(), ...bearer(token) } : undefined;

  return {
    image: {
      source: payment.referenceCode ? { uri, headers } : undefined,
      onLoad: () => setStatus('loaded'),
      onError: () => setStatus('failed'),
    },
    isReady: status === 'loaded' && Boolean(payment.referenceCode && payment.product),
    hasFailed: status === 'failed',
    retry: () => {
      setStatus('loading');
      setDate(Date.now());
    },
    save: (onOutcome: (outcome: SaveOutcome) => void) =>
      saveFile(
        uri,
        headers,
        'PayNowQRCode',
        'png',
        general.android_storage_permission_title_caption,
        general.android_storage_permission_message_text,
        () => onOutcome('saved'),
        () => onOutcome('failed'),
        () => onOutcome('denied'),
      ),
  };
}
