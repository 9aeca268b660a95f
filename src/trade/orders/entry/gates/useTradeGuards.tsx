import { type ComponentType, useState } from 'react';

import { useLookOut } from '@/app/product/useFreshMoney';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import type { ExchangeEnum } from '@/constants/trade';
import { useAppSelector } from '@/store/hooks';
import { fetchTotalCashBalance } from '@/store/trade-account/cashThunks';
import type { AppThunk } from '@/store/types';
import { fetchUserInfoIfUserIsNew } from '@/store/user/accountThunks';
import { KycReminderModal } from '@/trade/security/components/KycReminderModal';

import { CryptoDisclaimerModal } from './CryptoDisclaimerModal';
import { DocumentsReminderModal } from './DocumentsReminderModal';
import { FundingNudgeModal } from './FundingNudgeModal';
import { LowBalanceModal } from './LowBalanceModal';
import { OnboardingReminderModal } from './OnboardingReminderModal';
import { selectTradeGate, type TradeGate } from './selectTradeGate';
import { SignContractModal } from './SignContractModal';
import { TradeBlockedModal } from './TradeBlockedModal';

const fetchMoney: AppThunk = (dispatch) => {
  dispatch(fetchUserInfoIfUserIsNew());
  dispatch(fetchTotalCashBalance());
};

interface SheetProps {
  isVisible: boolean;
  onDismiss: () => void;
}

const sheets: Record<TradeGate, ComponentType<SheetProps>> = {
  onboarding: OnboardingReminderModal,
  contracts: SignContractModal,
  cryptoTerms: CryptoDisclaimerModal,
  kyc: KycReminderModal,
  blocked: TradeBlockedModal,
  documents: DocumentsReminderModal,
  firstFunds: FundingNudgeModal,
  balance: LowBalanceModal,
};

interface TradeGateSheetProps {
  /** What is in the way; none while there is nothing to say. */
  gate: TradeGate | undefined;
  onDismiss: () => void;
}

/** Says what keeps the customer from a trade, and leads to what opens the way. */
export function TradeGateSheet({ gate, onDismiss }: TradeGateSheetProps) {
  // It is still read while the sheet closes.
  const [latest, setLatest] = useState(gate);
  if (gate && gate !== latest) setLatest(gate);
  const Sheet = latest && sheets[latest];
  return Sheet && <Sheet isVisible={gate !== undefined} onDismiss={onDismiss} />;
}

interface TradeGuardOptions {
  exchange: ExchangeEnum | undefined;
  /** Asks for the first funds in the caller's own way. */
  showFundingCard?: () => void;
}

/**
 * What stands between a trade button and the order screen. `passes` says whether a press may go on, and opens the
 * sheet that says why not; the caller draws `sheets`.
 */
export function useTradeGuards({ exchange, showFundingCard }: TradeGuardOptions) {
  const buyGate = useAppSelector((state) => selectTradeGate(state, { exchange, isBuy: true }));
  const otherGate = useAppSelector((state) => selectTradeGate(state, { exchange, isBuy: false }));
  const [shown, setShown] = useState<TradeGate>();

  // A deposit or a sale may have brought some since: nobody should be asked to pay in twice.
  const lacksMoney = buyGate === 'firstFunds' || buyGate === 'balance';
  const money = useStoreLoad(fetchMoney, { isEnabled: lacksMoney, refreshOnFocus: lacksMoney });
  useLookOut(lacksMoney, money.retry);

  const passes = ({ isBuy }: { isBuy: boolean }) => {
    const gate = isBuy ? buyGate : otherGate;
    if (gate === 'firstFunds' && showFundingCard) showFundingCard();
    else setShown(gate);
    return gate === undefined;
  };
  return {
    passes,
    sheets: <TradeGateSheet gate={shown} onDismiss={() => setShown(undefined)} />,
  };
}
