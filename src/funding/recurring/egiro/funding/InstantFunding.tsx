import { useState } from 'react';

import type { EgiroPayload } from '@/funding/recurring/egiro/EgiroProvider';
import { BankListing } from '@/funding/recurring/egiro/listing/BankListing';
import { EgiroBankSelection } from '@/funding/recurring/egiro/listing/EgiroBankSelection';
import { LinkBankModal } from '@/funding/recurring/egiro/listing/LinkBankModal';
import { useEgiroEnabled } from '@/funding/recurring/egiro/useEgiroEnabled';
import {
  getEgiroLinkedBankAccounts,
  getEgiroLinkingBankAccounts,
} from '@/funding/recurring/store/egiroSelectors';
import { EgiroExpiryStatus } from '@/funding/recurring/store/egiroStatuses';
import { useAppSelector } from '@/store/hooks';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { showToast } from '@/ui/feedback/showToast';

import type { FundingChoice } from './useFundingChoice';
import type { useMandateBanks } from './useMandateBanks';

interface InstantFundingProps {
  choice: FundingChoice;
  target: EgiroPayload;
  banks: ReturnType<typeof useMandateBanks>;
}

/** The customer's linked accounts; for who has none, the banks that can be linked. */
export function InstantFunding({ choice, target, banks }: InstantFundingProps) {
  const linked = useAppSelector(getEgiroLinkedBankAccounts);
  const linking = useAppSelector(getEgiroLinkingBankAccounts);
  const { isEgiroMultipleBanksEnabled } = useEgiroEnabled();
  const [isLinking, setLinking] = useState(false);

  if (!banks.isEgiroBanksFetched)
    return banks.hasFailed ? <LoadFailed compact onRetry={banks.retry} /> : <Loader size="small" />;
  if (linked.length + linking.length === 0) return <EgiroBankSelection {...target} />;

  const expired = linked.filter(({ expiryStatus }) => expiryStatus === EgiroExpiryStatus.Expired);
  const choose = (mandateId: string) => {
    const ended = expired.find((account) => account.mandateId === mandateId);
    if (ended) showToast(ended.expiryMessage, { type: 'error' });
    else choice.chooseMandate(mandateId);
  };
  const hasUsableAccount = linked.length + linking.length > expired.length;

  return (
    <>
      <BankListing
        showExpiryMessage
        linkedBankAccounts={linked}
        linkingBankAccounts={linking}
        selectedEgiroBankMandateId={choice.mandateId}
        showLinkNewAccountCta={isEgiroMultipleBanksEnabled || !hasUsableAccount}
        handleLinkedBankClick={choose}
        handleLinkBankButtonClick={() => setLinking(true)}
      />
      <LinkBankModal {...target} isVisible={isLinking} onDismiss={() => setLinking(false)} />
    </>
  );
}
