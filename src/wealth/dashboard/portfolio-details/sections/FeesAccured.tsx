import { formatFmsNumber } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { getCurrencySign } from '@/localisation/currencySigns';
import { getDateInMonthYear } from '@/localisation/dates';
import type { Portfolio } from '@/store/portfolio/records';
import { SectionCard, SectionRow } from '@/wealth/dashboard/shared/SectionCard';

interface FeesAccuredProps {
  currency: string;
  mgmtFees: NonNullable<Portfolio['mgmtFees']>;
  onPress: () => void;
}

export function FeesAccured({ currency, mgmtFees, onPress }: FeesAccuredProps) {
  const texts = useTranslations().portfoliosDetailsActive;
  // The newest month may not have been charged yet.
  const entry = mgmtFees[1] ?? mgmtFees[0];
  const month = getDateInMonthYear(entry?.month);
  const amount = formatFmsNumber(entry?.fee);
  if (!month || !amount) return null;
  return (
    <SectionCard title={texts.feesAccrued} onPress={onPress}>
      <SectionRow label={month} value={getCurrencySign(currency) + amount} />
    </SectionCard>
  );
}
