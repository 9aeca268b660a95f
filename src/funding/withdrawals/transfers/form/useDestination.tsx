import { useState } from 'react';

import { GuaranteedPortfolioFundingVariant } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import { RateConfirmPopup } from '@/shared/common-wallet/RateConfirmPopup';
import type { Portfolio } from '@/store/portfolio/records';
import { useDelay } from '@/ui/hooks/useDelay';
import { getIsGuaranteedPortfolio } from '@/utils/portfolios';

import { CreatePlovaPopup } from './CreatePlovaPopup';
import type { Destination, Target } from './transferRequest';
import { WealthSelectPortfolio } from './WealthSelectPortfolio';

/** For a sheet to leave before the next one opens. */
export const SHEET_TIME = 500;

export interface DestinationOptions {
  /** Those that can get the money. */
  portfolios: readonly Portfolio[];
  isCashTransfer: boolean;
  /** The brokerage account, where the money goes there. */
  brokerageId?: string;
  /** What gets the money unless another is chosen. */
  initialTarget?: Target | Portfolio;
}

const isRecord = (target?: Target | Portfolio): target is Portfolio =>
  target !== undefined && 'status' in target;

/** Where the money goes. The caller draws `sheets`. */
export function useDestination({
  portfolios,
  isCashTransfer,
  brokerageId,
  initialTarget,
}: DestinationOptions) {
  const texts = useTranslations().internal_transfer_screen.new_create_plova_portfolio_section;
  const after = useDelay();
  // A guaranteed portfolio gets nothing before its rate is confirmed.
  const initialAsked =
    isRecord(initialTarget) && getIsGuaranteedPortfolio(initialTarget.type)
      ? initialTarget
      : undefined;
  const [chosenId, setChosenId] = useState(initialAsked ? undefined : initialTarget?.id);
  const [newName, setNewName] = useState(
    isCashTransfer && portfolios.length === 0 ? texts.default_cash_portfolio_name : undefined,
  );
  const [sheet, setSheet] = useState<'chooser' | 'naming' | 'rate' | undefined>(
    initialAsked && 'rate',
  );
  const [askedId, setAskedId] = useState(initialAsked?.id);

  const close = () => setSheet(undefined);
  const openLater = (next: typeof sheet, delay = SHEET_TIME) => {
    close();
    after(delay, () => setSheet(next));
  };
  const find = (id?: number) =>
    portfolios.find((one) => one.id === id) ??
    (initialTarget?.id === id ? initialTarget : undefined);
  const target = find(chosenId);
  const asked = find(askedId);

  const take = ({ id }: Target) => {
    setNewName(undefined);
    setChosenId(id);
  };
  const select = (portfolio: Portfolio) => {
    if (!getIsGuaranteedPortfolio(portfolio.type)) {
      close();
      return take(portfolio);
    }
    setAskedId(portfolio.id);
    openLater('rate', 0);
  };

  let destination: Destination | undefined;
  if (brokerageId) destination = { kind: 'brokerage', portfolioId: brokerageId };
  else if (newName !== undefined) destination = { kind: 'new', name: newName };
  else if (target) destination = { kind: 'portfolio', target };

  const sheets = !brokerageId && (
    <>
      <WealthSelectPortfolio
        isVisible={sheet === 'chooser'}
        portfolios={portfolios}
        isCashTransfer={isCashTransfer}
        selectedId={chosenId}
        onSelect={select}
        onCreate={() => openLater('naming')}
        onDismiss={close}
      />
      <CreatePlovaPopup
        isVisible={sheet === 'naming'}
        name={newName}
        onSave={(name) => {
          setNewName(name);
          close();
        }}
        onGoBack={portfolios.length > 0 ? () => openLater('chooser') : undefined}
        onDismiss={close}
      />
      <RateConfirmPopup
        isVisible={sheet === 'rate'}
        portfolio={isRecord(asked) ? asked : null}
        variant={GuaranteedPortfolioFundingVariant.INTERNAL_TRANSFER}
        onAddFunds={take}
        onClose={close}
        onSelectAnotherPortfolio={() => openLater('chooser')}
      />
    </>
  );
  return {
    destination,
    openSheet: () => setSheet(newName === undefined ? 'chooser' : 'naming'),
    sheets,
  };
}
