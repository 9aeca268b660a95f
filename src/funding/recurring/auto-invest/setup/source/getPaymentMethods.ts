import { PaymentMethod } from '@/funding/recurring/auto-invest/setup/paymentMethod';
import type { Translations } from '@/localisation/strings';

import { BankSources } from './BankSources';
import { CashSources } from './CashSources';

interface PaymentConditions {
  strings: Pick<Translations, 'eGiro' | 'flexi_tab'>;
  isEgiroEnabled: boolean;
  /** Also one that is still being linked */
  isEgiroBankAdded: boolean;
  isAutoInvesteGiroEnabled: boolean;
}

/** What can pay for an instruction, in the order in which it is offered. */
export function getPaymentMethods({
  strings,
  isEgiroEnabled,
  isEgiroBankAdded,
  isAutoInvesteGiroEnabled,
}: PaymentConditions) {
  const cash = {
    title: strings.flexi_tab.select_funds_caption,
    key: PaymentMethod.CASH,
    component: CashSources,
    badgeText: undefined,
  };
  if (!isEgiroEnabled || !isAutoInvesteGiroEnabled || !isEgiroBankAdded) return [cash];
  const bank = {
    title: strings.eGiro.link_bank_account_text,
    key: PaymentMethod.BANK,
    component: BankSources,
    badgeText: strings.eGiro.new_text,
  };
  return [bank, cash];
}
