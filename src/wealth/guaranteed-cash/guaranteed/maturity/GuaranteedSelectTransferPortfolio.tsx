import { formatFigure } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { DepositNote } from '@/shared/funding/AmountNotes';
import type { Portfolio } from '@/store/portfolio/records';
import { SelectionSheet, type SheetProps } from '@/ui/sheets/SelectionSheet';
import { addPackage } from '@/ui/testIds';
import type { GuaranteedPortfolio } from '@/wealth/guaranteed-cash/guaranteed/term';

const testIds = addPackage({
  SAVE_BTN: 'save_btn',
  SELECT_PORTFOLIO_CONTAINER: 'select_portfolio_container',
});

interface GuaranteedSelectTransferPortfolioProps extends SheetProps {
  source: GuaranteedPortfolio;
  portfolios: readonly Portfolio[];
  selectedId?: number | null;
  /** Where saving moves the money at once, what the customer is told of that. */
  movesNowText?: string;
  onSave: (target: Portfolio) => void;
}

/** Which portfolio gets the money. */
export function GuaranteedSelectTransferPortfolio({
  source,
  portfolios,
  selectedId,
  movesNowText,
  onSave,
  ...sheet
}: GuaranteedSelectTransferPortfolioProps) {
  const { general, portfolio, on_maturity_popup } = useTranslations();
  const texts = portfolio.maturity_instruction_section;
  const find = (targetId: number) => portfolios.find(({ id }) => id === targetId);
  const save = (targetId: number) => {
    const target = find(targetId);
    if (target) onSave(target);
  };
  return (
    <SelectionSheet
      {...sheet}
      title={on_maturity_popup.select_portfolio_cta}
      choices={portfolios.map(({ id, name, currency, nav }) => ({
        value: id,
        label: name,
        subText: `${currency} ${formatFigure(nav)}`,
      }))}
      initial={selectedId}
      note={
        portfolios.length === 0
          ? texts.no_targets_text
          : (movesNowText ?? texts.transfer_description_text)
      }
      describe={(targetId) => (
        <DepositNote
          from={source.currency}
          to={find(targetId)?.currency}
          // What a running term comes to is converted at the rate of its last day.
          amount={movesNowText && String(source.guaranteedPortfolioDetails.currentValue)}
        />
      )}
      cta={movesNowText ? texts.transfer_now_cta : general.save_cta}
      ctaTestID={testIds.SAVE_BTN}
      testID={testIds.SELECT_PORTFOLIO_CONTAINER}
      onSubmit={save}
    />
  );
}
