import { type StyleProp, View, type ViewStyle } from 'react-native';

import { getContractName } from '@/trade/orders/options/contractNames';
import { TickerLogoView } from '@/trade/security/components/TickerLogoView';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import type { DerivativeHolding } from './position';

interface ContractSummaryHeaderProps {
  option: DerivativeHolding;
  breakTitle?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function ContractSummaryHeader({
  option,
  breakTitle = false,
  style,
}: ContractSummaryHeaderProps) {
  const styles = useStyles();
  const { country, optionSecurityMeta } = option;
  return (
    <View style={[styles.row, style]}>
      <TickerLogoView ticker={optionSecurityMeta.underlyingTicker} country={country} size={32} />
      <ZUITextView role="heading" variant="Sub3-Semi" style={styles.name}>
        {getContractName(optionSecurityMeta, breakTitle)}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  name: { flex: 1 },
}));
