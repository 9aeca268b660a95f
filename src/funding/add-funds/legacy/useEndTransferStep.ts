/*
 * Joins the thunk for the transfer step to the shared step sender, so that a caller supplies the
 * currency and callback and gets isSending to follow the progress.
 */
import { step } from '@/app/product/useSubmit';
import type { ProductEnum } from '@/constants/products';
import { crossTransferStep } from '@/funding/add-funds/crossTransferStep';
import { useSendStep } from '@/shared/onboarding/useSendStep';
import { useAppDispatch } from '@/store/hooks';

interface Ending {
  currency: string;
  button?: 'primary' | 'none';
  onSaved: () => void;
}

/** Ends the step of the first transfer, and reads back the account that this opens. */
export function useEndTransferStep(product: ProductEnum) {
  const dispatch = useAppDispatch();
  const { sendSteps, isSending } = useSendStep();
  const save = (currency: string) =>
    step((done, failed) => dispatch(crossTransferStep(product, currency, done, failed)));
  // save is wrapped in a function, so the thunk isn't dispatched until sendSteps runs it.
  const endStep = ({ currency, button, onSaved }: Ending) =>
    sendSteps(() => save(currency), { refreshUserInfo: true, button, onSaved });
  return { endStep, isSending };
}
