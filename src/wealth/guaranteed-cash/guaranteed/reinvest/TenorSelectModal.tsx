import { useTranslations } from '@/localisation/context';
import { SelectionSheet, type SheetProps } from '@/ui/sheets/SelectionSheet';
import { listTenures, type TenureDetails } from '@/wealth/guaranteed-cash/guaranteed/term';

export interface TenorProps {
  tenureDetails: TenureDetails;
  selectedTenure: string;
  onSelect: (key: string) => void;
}

/** For how long the money is reinvested. */
export function TenorSelectModal({
  tenureDetails,
  selectedTenure,
  onSelect,
  ...sheet
}: SheetProps & TenorProps) {
  const { general, portfolio } = useTranslations();
  const texts = portfolio.maturity_instruction_section.reinvest_tenures_section;
  return (
    <SelectionSheet
      {...sheet}
      title={texts.next_term_label}
      choices={listTenures(tenureDetails).map(({ key, label, generalLockInRate }) => ({
        value: key,
        label,
        subText: `${generalLockInRate}${texts.pa_text}`,
      }))}
      initial={selectedTenure}
      note={texts.note_text}
      cta={general.save_cta}
      onSubmit={onSelect}
    />
  );
}
