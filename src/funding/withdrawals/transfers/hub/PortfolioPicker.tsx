import { formatFigure } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import type { Portfolio } from '@/store/portfolio/records';
import { SelectionSheet } from '@/ui/sheets/SelectionSheet';

import { testIds } from './testIds';

interface PortfolioPickerProps {
  isVisible: boolean;
  /** Money comes in, else it goes out. */
  isDeposit: boolean;
  portfolios: readonly Portfolio[];
  isBusy: boolean;
  onPick: (portfolio: Portfolio) => void;
  onDismiss: () => void;
}

/** Asks which portfolio a movement is for. */
export function PortfolioPicker({ portfolios, isDeposit, onPick, ...sheet }: PortfolioPickerProps) {
  const texts = useTranslations().manage_funds_screen;
  const pick = (pickedId: number) => {
    const picked = portfolios.find(({ id }) => id === pickedId);
    if (picked) onPick(picked);
  };
  return (
    <SelectionSheet
      {...sheet}
      title={isDeposit ? texts.select_portfolio_text : texts.from_portfolio_text}
      choices={portfolios.map(({ id, name, currency, nav }) => ({
        value: id,
        label: name,
        subText: `${currency} ${formatFigure(nav)}`,
      }))}
      note={portfolios.length === 0 ? texts.no_portfolio_text : undefined}
      cta={texts.continue_cta}
      ctaTestID={testIds.PROCEED_CTA}
      onSubmit={pick}
    />
  );
}
