import { PaymentMethod } from '@/funding/recurring/auto-invest/setup/paymentMethod';
import { isUsable } from '@/funding/recurring/auto-invest/setup/setupChoice';
import { BankListing } from '@/funding/recurring/egiro/listing/BankListing';
import {
  getEgiroLinkedBankAccounts,
  getEgiroLinkingBankAccounts,
} from '@/funding/recurring/store/egiroSelectors';
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { showToast } from '@/ui/feedback/showToast';

import type { SourceListProps } from './SourceListProps';

/** The linked bank accounts. Those that can't pay yet, or any more, say why. */
export function BankSources({ selectedId, handleTransferFrom }: SourceListProps) {
  const { unverified_text } = useTranslations().brand_refresh.auto_invest_screen.setup_section;
  const linked = useAppSelector(getEgiroLinkedBankAccounts);
  const choose = (mandateId: string) => {
    const account = linked.find((one) => one.mandateId === mandateId);
    if (account && isUsable(account)) handleTransferFrom(mandateId, PaymentMethod.BANK);
    else
      showToast((account?.isVerified && account.expiryMessage) || unverified_text, {
        type: 'error',
      });
  };
  return (
    <BankListing
      showExpiryMessage
      linkedBankAccounts={linked}
      linkingBankAccounts={useAppSelector(getEgiroLinkingBankAccounts)}
      selectedEgiroBankMandateId={selectedId}
      handleLinkedBankClick={choose}
    />
  );
}
