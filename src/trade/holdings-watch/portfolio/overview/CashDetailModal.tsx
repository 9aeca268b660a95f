/*
 * Explains the cash figure in a sheet with a single item, built from translated texts and an
 * amount that arrives already formatted; visibility and dismissal pass straight through to
 * DetailModal.
 */
import { CashDollarStack } from '@/forms-charts/icons/CashDollarStack';
import { useActTranslations } from '@/localisation/context';

import { DetailModal, type SheetProps } from './DetailModal';

export function CashDetailModal({ cashValue, ...sheet }: SheetProps & { cashValue: string }) {
  const texts = useActTranslations().portfolio_screen.cash_detail_modal;
  const cash = {
    label: texts.cash_label_text,
    description: texts.cash_description_text,
    value: cashValue,
    icon: CashDollarStack,
  };
  return <DetailModal {...sheet} title={texts.title_text} items={[cash]} />;
}
