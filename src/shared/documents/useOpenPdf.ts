import { useRef } from 'react';

import { useLoader } from '@/app/product/useLoader';
import { useTranslations } from '@/localisation/context';
import { viewPdf } from '@/services/documents';
import { showToast } from '@/ui/feedback/showToast';

type Address = string | undefined;

/**
 * Opens one document at a time, behind the loader that `tag` names. Where the address has to be asked for first, the
 * function that does so takes its place.
 */
export function useOpenPdf(tag: string) {
  const { showLoader, hideLoader } = useLoader(tag);
  const { general, errors } = useTranslations();
  const isBusy = useRef(false);
  const end = (failure?: string) => {
    isBusy.current = false;
    hideLoader();
    if (failure) showToast(failure, { type: 'error' });
  };
  return async (address: Address | (() => Promise<Address>), name: string) => {
    if (isBusy.current) return;
    isBusy.current = true;
    showLoader();
    await viewPdf(
      typeof address === 'function' ? await address() : address,
      `${name}.pdf`,
      general.android_storage_permission_title_caption,
      general.android_storage_permission_message_text,
      () => end(),
      () => end(errors.unknown_error_text),
      () => end(general.android_storage_permission_message_text),
    );
  };
}
