import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular } from '@/forms-charts/icons/phosphor/plus-circle';
import { useActTranslations } from '@/localisation/context';
import { PromptSheet } from '@/ui/sheets/PromptSheet';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';

import { type AddFundsSheetProps, useAddFundsPress } from './useAddFundsPress';

const PlusCircle = createIcon(regular, phosphor);

/** For a customer who wants to buy and has never added funds. */
export function FundingNudgeModal(sheet: AddFundsSheetProps) {
  const texts = useActTranslations().stock_details_screen.funding_nudge_modal;
  const addFunds = useAddFundsPress(sheet.onDismiss);
  return (
    <PromptSheet
      {...sheet}
      title={texts.add_funds_now_cta}
      picture={<ZUIIcon source={PlusCircle} size={64} color="primaryOnContainer" />}
      message={texts.add_funds_text}
      acceptText={texts.add_funds_now_cta}
      dismissText={texts.do_later_cta}
      onAccept={addFunds}
    />
  );
}
