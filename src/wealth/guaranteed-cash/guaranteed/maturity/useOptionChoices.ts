import { MaturityOptionsEnum } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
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
  const texts = useTranslations().portfolio.maturity_instruction_section;
  return OPTIONS.map(([value, name]) => ({
    value,
    label: texts[`${name}_text`],
    subText: texts[`${name}_description_text`],
  }));
}
