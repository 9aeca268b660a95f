import { formatFigure } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import type { Portfolio } from '@/store/portfolio/records';
import { SelectionSheet } from '@/ui/sheets/SelectionSheet';

const NEW = 'new';

interface WealthSelectPortfolioProps {
  isVisible: boolean;
  /** Those that can get the money. */
  portfolios: readonly Portfolio[];
  /** The money goes into a cash portfolio, which may be a new one. */
  isCashTransfer: boolean;
  selectedId?: number;
  onSelect: (portfolio: Portfolio) => void;
  onCreate: () => void;
  onDismiss: () => void;
}

/** Which portfolio gets the money. */
export function WealthSelectPortfolio({
  isVisible,
  portfolios,
  isCashTransfer,
  selectedId,
  onSelect,
  onCreate,
  onDismiss,
}: WealthSelectPortfolioProps) {
  const texts = useTranslations().internal_transfer_screen;
  const section = texts.change_transfer_portfolio_section;
  const creation = {
    value: NEW,
    label: texts.create_plova_portfolio_section.create_plova_caption,
  };
  const choices = portfolios.map(({ id, name, currency, nav }) => ({
    value: String(id),
    label: name,
    subText: `${currency} ${formatFigure(nav)}`,
  }));
  const select = (value: string) => {
    const chosen = portfolios.find(({ id }) => String(id) === value);
    if (value === NEW) onCreate();
    else if (chosen) onSelect(chosen);
  };
  return (
    <SelectionSheet
      isVisible={isVisible}
      title={isCashTransfer ? section.plova_caption : section.caption}
      choices={isCashTransfer ? [...choices, creation] : choices}
      initial={selectedId === undefined ? undefined : String(selectedId)}
      note={choices.length === 0 && !isCashTransfer ? texts.no_portfolio_text : undefined}
      cta={section.submit_cta}
      onSubmit={select}
      onDismiss={onDismiss}
    />
  );
}
