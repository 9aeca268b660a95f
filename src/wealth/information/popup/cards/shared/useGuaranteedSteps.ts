import { useTranslations } from '@/localisation/context';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';

/** The way of the money through a guaranteed portfolio. */
export function useGuaranteedSteps() {
  const texts = useTranslations().select_portfolio_popup_tabs.how_it_works_content;
  const { isHK } = useProductAndCountry();
  return {
    deposit: texts.deposit_text,
    lockIn: texts.lock_in_text,
    bank: isHK ? texts.hk_bank_text : texts.bank_text,
    maturity: texts.maturity_text,
  };
}
