import { MaturityOptionsEnum } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { selectIsTradeBlocked } from '@/store/user/selectors';
import type { Choice } from '@/ui/controls/Choices';

const { REINVEST, PAYOUT_TO_WALLET, INTERNAL_TRANSFER, WITHDRAW, BROKERAGE_TRANSFER } =
  MaturityOptionsEnum;

const OPTIONS = [
  [REINVEST, 'reinvest'],
  [PAYOUT_TO_WALLET, 'payout'],
  [INTERNAL_TRANSFER, 'transfer'],
  [WITHDRAW, 'withdraw'],
  [BROKERAGE_TRANSFER, 'brokerage'],
] as const;

/** Every option with its name and what it means, in the order in which they are offered. */
export function useOptionChoices(): Choice<MaturityOptionsEnum>[] {
  const { manage_funds_screen, portfolio } = useTranslations();
  const texts = portfolio.maturity_instruction_section;
  const isTradeBlocked = useAppSelector(selectIsTradeBlocked);
  return OPTIONS.map(([value, name]) => ({
    value,
    label: texts[`${name}_text`],
    ...(value === BROKERAGE_TRANSFER && isTradeBlocked
      ? { subText: manage_funds_screen.trade_blocked_text, disabled: true }
      : { subText: texts[`${name}_description_text`] }),
  }));
}
