import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { GuaranteedPortfolioStates, MaturityOptionsEnum } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useMoney } from '@/localisation/useMoney';
import {
  CrossCurrencyFundingBanner,
  isCrossCurrency,
} from '@/shared/funding/CrossCurrencyFundingBanner';
import { useDescribeArrivals } from '@/shared/funding/useDescribeArrivals';
import { useAppSelector } from '@/store/hooks';
import type { Portfolio } from '@/store/portfolio/records';
import { selectIsMaturityPopupHandled } from '@/store/portfolio/selectors';
import { getTermState } from '@/store/portfolio/term';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { SelectionSheet } from '@/ui/sheets/SelectionSheet';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { GuaranteedIdleFundsMaturityPopup } from '@/wealth/guaranteed-cash/guaranteed/reinvest/GuaranteedIdleFundsMaturityPopup';

import { GuaranteedMaturityPopup } from './GuaranteedMaturityPopup';
import { GuaranteedSelectTransferPortfolio } from './GuaranteedSelectTransferPortfolio';
import { MaturityInstructionPopup } from './MaturityInstructionPopup';
import { useMaturitySheet } from './MaturitySheetContext';
import type { MaturityFlow } from './useMaturityInstruction';
import { useOptionChoices } from './useOptionChoices';

const { INTERNAL_TRANSFER, WITHDRAW, BROKERAGE_TRANSFER } = MaturityOptionsEnum;

/** Everything that the maturity instruction opens. */
export function MaturitySheets({ flow }: { flow: MaturityFlow }) {
  const { portfolio, instruction, targets, hasBrokerage } = flow;
  const { id, type, currency, guaranteedPortfolioDetails: details } = portfolio;
  const { general, idle_funds_maturity_popup, portfolio: portfolioTexts } = useTranslations();
  const texts = portfolioTexts.maturity_instruction_section;
  const money = useMoney(currency);
  const isFocused = useIsFocused();
  const { sheet, openSheet, closeSheet } = useMaturitySheet();
  const [target, setTarget] = useState<Portfolio>();
  const isHandled = useAppSelector((state) => selectIsMaturityPopupHandled(state, id));
  const options = useOptionChoices().filter(
    ({ value }) => value !== INTERNAL_TRANSFER || targets.length > 0,
  );

  const shown = (name: typeof sheet) => ({ isVisible: sheet === name, onDismiss: closeSheet });
  const arrivalsText = useDescribeArrivals(portfolio);
  const tellMove = (text: string) =>
    [interpolate(text, { amount: money(details.currentValue) }), arrivalsText]
      .filter(Boolean)
      .join('\n');
  const chooseTarget = (chosen: Portfolio) => {
    if (!isCrossCurrency(currency, chosen)) return flow.chooseTarget(chosen);
    setTarget(chosen);
    openSheet('crossCurrency');
  };
  const state = getTermState(portfolio);
  const isNews = state === GuaranteedPortfolioStates.MATURED && !isHandled;
  return (
    <>
      <MaturityInstructionPopup
        visible={sheet === 'explanation'}
        lockedIn={state === GuaranteedPortfolioStates.LOCKED_IN}
        maturityDate={details.maturityDate}
        portfolioType={type}
        onDismiss={closeSheet}
      />
      <SelectionSheet
        {...shown('options')}
        title={texts.caption}
        choices={options.filter(({ value }) => value !== BROKERAGE_TRANSFER)}
        initial={options.find(({ value }) => value === instruction.maturityOption)?.value}
        cta={general.save_cta}
        onSubmit={flow.chooseOption}
      />
      <GuaranteedSelectTransferPortfolio
        {...shown('target')}
        source={portfolio}
        portfolios={targets}
        selectedId={instruction.transferToPortfolioId}
        movesNowText={details.matured ? tellMove(texts.transfer_now_text) : undefined}
        onSave={chooseTarget}
      />
      <CrossCurrencyFundingBanner
        {...shown('crossCurrency')}
        isInternalTransfer
        onPrimaryPress={() => {
          closeSheet();
          if (target) flow.chooseTarget(target);
        }}
      />
      <SelectionSheet
        {...shown('otherOptions')}
        title={texts.other_options_text}
        choices={options.filter(({ value }) =>
          value === BROKERAGE_TRANSFER
            ? hasBrokerage
            : value === INTERNAL_TRANSFER || value === WITHDRAW,
        )}
        cta={idle_funds_maturity_popup.next_cta}
        onSubmit={flow.handleOtherOptionPress}
      />
      <ChoicePopup
        {...shown('brokerage')}
        showTitleBar
        title={texts.brokerage_confirm_caption}
        primaryText={general.confirm_cta}
        secondaryText={texts.cancel_cta}
        onPrimaryPress={flow.transferToBrokerage}
        onSecondaryPress={closeSheet}
      >
        <ZUITextView variant="Body2-Reg">{tellMove(texts.brokerage_confirm_text)}</ZUITextView>
      </ChoicePopup>
      <GuaranteedIdleFundsMaturityPopup
        {...shown('idleFunds')}
        portfolio={portfolio}
        onSubmit={flow.handleIdleFundsSubmit}
      />
      <GuaranteedMaturityPopup
        isVisible={isNews && isFocused && sheet === undefined}
        portfolio={portfolio}
        onDismiss={flow.dismissMaturityPopup}
        handleAddDetails={flow.handleAddDetails}
      />
    </>
  );
}
