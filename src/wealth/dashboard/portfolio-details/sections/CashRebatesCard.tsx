import { formatFmsNumber } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { getCurrencySign } from '@/localisation/currencySigns';
import { SectionCard, SectionRow } from '@/wealth/dashboard/shared/SectionCard';

interface CashRebatesCardProps {
  currency: string;
  totalCashRebate: number;
  onPress: () => void;
}

export function CashRebatesCard({ currency, totalCashRebate, onPress }: CashRebatesCardProps) {
  const { general, portfoliosDetailsActive } = useTranslations();
  return (
    <SectionCard title={portfoliosDetailsActive.rebatesCardTitle} onPress={onPress}>
      <SectionRow
        label={general.total_text}
        value={getCurrencySign(currency) + formatFmsNumber(totalCashRebate)}
      />
    </SectionCard>
  );
}
