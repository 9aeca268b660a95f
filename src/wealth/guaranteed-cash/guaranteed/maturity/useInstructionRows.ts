import { MaturityOptionsEnum } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { describeBank } from '@/shared/funding/describeBank';
import { useAppSelector } from '@/store/hooks';
import { getPortfolios } from '@/store/portfolio/selectors';
import { REINVEST_BUTTONS_LOG_EVENTS as EVENTS } from '@/wealth/guaranteed-cash/guaranteed/events';

import { useMaturitySheet } from './MaturitySheetContext';
import type { MaturityFlow } from './useMaturityInstruction';
import { useOptionChoices } from './useOptionChoices';

/** One thing that the customer has settled, or has yet to. */
export interface InstructionRow {
  label: string;
  value?: string;
  /** In place of a missing value. */
  placeholder?: string;
  onPress: () => void;
}

/** The instruction of a running term: its option, and below that where the money goes if it leaves. */
export function useInstructionRows({ instruction, bank, handleBankDetailsPress }: MaturityFlow) {
  const { portfolio, on_maturity_popup } = useTranslations();
  const texts = portfolio.maturity_instruction_section;
  const { openSheet } = useMaturitySheet();
  const { maturityOption, transferToPortfolioId } = instruction;
  const target = useAppSelector(getPortfolios).find(({ id }) => id === transferToPortfolioId);
  const option = useOptionChoices().find(({ value }) => value === maturityOption);

  const rows: InstructionRow[] = [
    {
      label: texts.label_text,
      value: option?.label,
      placeholder: on_maturity_popup.idle_funds_popup.view_cta,
      onPress: () => {
        logAnalytics(EVENTS.MATURITY_DROPDOWN_CLICK());
        openSheet('options');
      },
    },
  ];
  if (maturityOption === MaturityOptionsEnum.INTERNAL_TRANSFER)
    rows.push({
      label: texts.target_label,
      value: target?.name,
      placeholder: on_maturity_popup.select_portfolio_cta,
      onPress: () => {
        logAnalytics(target ? EVENTS.VIEW_PORTFOLIO_CLICK() : EVENTS.SELECT_PORTFOLIO_CLICK());
        openSheet('target');
      },
    });
  if (maturityOption === MaturityOptionsEnum.WITHDRAW)
    rows.push({
      label: texts.bank_label,
      value: bank ? describeBank(bank) : instruction.bankId ? portfolio.viewBankDetail : undefined,
      placeholder: portfolio.addBankDetails,
      onPress: handleBankDetailsPress,
    });
  return { rows, note: rows.every(({ value }) => value) ? undefined : texts.no_target_text };
}
