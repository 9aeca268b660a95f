import { useSubmit } from '@/app/product/useSubmit';
import type { ExchangeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { useAppDispatch } from '@/store/hooks';
import { reSignATContractAction } from '@/store/user/settingThunks';
import { showToast } from '@/ui/feedback/showToast';

/** Signs the changed contracts of an exchange. Signing twice does no harm, so a lost answer is simply tried again. */
export function useReSign(exchange: ExchangeEnum, onSigned: () => void) {
  const dispatch = useAppDispatch();
  const { signed_text } = useActTranslations().sign_contract_modal;
  const { submit, isSubmitting } = useSubmit();
  const sign = () =>
    submit((done, failed) => dispatch(reSignATContractAction(exchange, done, failed)), {
      lookAt: null,
      onDone: () => {
        onSigned();
        showToast(signed_text, { type: 'success' });
      },
    });
  return { sign, isSigning: isSubmitting };
}
