import { View } from 'react-native';

import { ForecastSlider } from '@/shared/forecast/ForecastSlider';
import { useForecastFormats } from '@/shared/forecast/useForecastFormats';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { MAX_SLIDER_POSITION } from '@/utils/amountScale';

interface AmountSliderProps {
  label: string;
  value: number;
  onChange: (amount: number) => void;
}

/** An amount with its slider, whose steps grow with it. */
export function AmountSlider({ label, value, onChange }: AmountSliderProps) {
  const styles = useStyles();
  const { formatAmount } = useForecastFormats();
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <TextView color="materialOnSurfaceVariant">{label}</TextView>
        <TextView variant="Body-Bolder-Lg">{formatAmount(value)}</TextView>
      </View>
      <ForecastSlider
        aria-label={label}
        value={value}
        minValue={0}
        maxValue={MAX_SLIDER_POSITION}
        step={1}
        onValueChange={onChange}
      />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  block: { gap: spacing.s2 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
}));
