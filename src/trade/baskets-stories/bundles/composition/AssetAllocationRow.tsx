import { View } from 'react-native';

import { getStockId } from '@/constants/security';
import { WarningCircle } from '@/forms-charts/icons/WarningCircle';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { DIY_BUNDLES_COMPOSITION_EVENTS } from '@/trade/baskets-stories/bundles/bundleEvents';
import { DeleteStockButton } from '@/trade/baskets-stories/bundles/DeleteStockButton';
import { StockInfo, type StockNames } from '@/trade/baskets-stories/bundles/StockInfo';
import { StockAllocationRowTestIDs } from '@/trade/baskets-stories/bundles/testIds';
import { Announced } from '@/ui/feedback/Announced';
import { ZelTextInput } from '@/ui/fields/ZelTextInput';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface AssetAllocationRowProps extends StockNames {
  returns?: number;
  allocatedPercentage: number | string;
  onAllocatedPercentageChange: (text: string) => void;
  onBlur: () => void;
  error: string;
  onDelete: () => void;
}

export function AssetAllocationRow({
  allocatedPercentage,
  onAllocatedPercentageChange,
  onBlur,
  error,
  onDelete,
  ...stock
}: AssetAllocationRowProps) {
  const styles = useStyles();
  const { percentage_label } = useActTranslations().bundle_composition_screen;
  const { ticker, exchange } = stock;
  const text = String(allocatedPercentage);
  const logFocus = () =>
    logAnalytics(
      DIY_BUNDLES_COMPOSITION_EVENTS.editAllocationClick(text || '0', getStockId(ticker, exchange)),
    );
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <StockInfo {...stock} />
        <ZelTextInput
          aria-label={interpolate(percentage_label, { ticker })}
          inputMode="numeric"
          isAmount
          selectTextOnFocus
          placeholder="0"
          value={text}
          state={error ? 'error' : undefined}
          RightComponent={
            <TextView color="materialOnSurfaceVariant" style={styles.unit}>
              %
            </TextView>
          }
          testID={StockAllocationRowTestIDs.ALLOCATED_PERCENTAGE_INPUT}
          containerStyle={styles.field}
          inputStyle={styles.input}
          onFocus={logFocus}
          onChange={onAllocatedPercentageChange}
          onBlur={onBlur}
        />
        <DeleteStockButton ticker={ticker} onPress={onDelete} />
      </View>
      {error !== '' && (
        <Announced>
          <View style={[styles.row, styles.error]}>
            <ZUIIcon source={WarningCircle} size={16} color="systemCriticalCritical" />
            <TextView
              variant="Body-Regular-Sm"
              color="systemCriticalCritical"
              testID={StockAllocationRowTestIDs.ERROR_TEXT}
            >
              {error}
            </TextView>
          </View>
        </Announced>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ fonts, spacing }) => ({
  block: { gap: spacing.s1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  field: { width: 72 },
  input: {
    ...fonts.figures,
    minWidth: 0,
    paddingLeft: spacing.s1,
    paddingRight: spacing.s1,
    textAlign: 'right',
  },
  unit: { marginRight: spacing.s3 },
  error: { justifyContent: 'flex-end', marginRight: spacing.s8 },
}));
