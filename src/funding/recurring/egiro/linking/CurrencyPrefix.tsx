import { currencySign } from '@/localisation/amounts';
import { TextView } from '@/ui/text/TextView';
import { useTheme } from '@/ui/theme/useTheme';

export function CurrencyPrefix() {
  const { spacing } = useTheme();
  return (
    <TextView variant="Body-Regular-Lg" style={{ paddingLeft: spacing.s3 }}>
      {currencySign.SGD}
    </TextView>
  );
}
