import { createDrawing } from '@/assets/vectors/createDrawing';
import { useActTranslations } from '@/localisation/context';
import { NoticeSheet } from '@/trade/security/components/NoticeSheet';

import { type AddFundsSheetProps, useAddFundsPress } from './useAddFundsPress';

/** A wallet. */
const Drawing = createDrawing(
  [128, 56, 16],
  [
    ['M68 72h58a6 6 0 0 1 6 6v10H60v-8a8 8 0 0 1 8-8z', 'primaryOnContainer'],
    ['M60 82h74a8 8 0 0 1 8 8v34a8 8 0 0 1-8 8H68a8 8 0 0 1-8-8z', 'primaryPrimary'],
    ['M124 97h22v20h-22a10 10 0 0 1 0-20z', 'primaryOnContainer'],
    ['M121 107a4 4 0 1 0 8 0a4 4 0 1 0-8 0z', 'primaryContainerLow'],
  ],
);

/** For a customer who wants to buy and has no cash left. */
export function LowBalanceModal(sheet: AddFundsSheetProps) {
  const texts = useActTranslations().stock_details_screen.low_balance_modal;
  const addFunds = useAddFundsPress(sheet.onDismiss);
  return (
    <NoticeSheet
      {...sheet}
      picture={<Drawing width={160} />}
      title={texts.title_text}
      description={texts.description_text}
      buttonText={texts.add_funds_now_cta}
      onButtonPress={addFunds}
    />
  );
}
