import { BackBar } from '@/trade/orders/options/BackBar';
import { ContractSummaryHeader } from '@/trade/orders/options/contract/ContractSummaryHeader';
import type { DerivativeHolding } from '@/trade/orders/options/contract/position';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const testIDs = addPackage({
  CONTAINER: 'contract_header_container',
  BACK_BUTTON: 'contract_header_back_button',
  TAG: 'contract_header_tag',
});

interface ContractHeaderProps {
  contract: DerivativeHolding;
  onBackPress: () => void;
  tag?: string;
}

export function ContractHeader({ contract, onBackPress, tag }: ContractHeaderProps) {
  const styles = useStyles();
  return (
    <BackBar testIDs={testIDs} onBackPress={onBackPress}>
      <ContractSummaryHeader breakTitle option={contract} style={styles.summary} />
      {tag && (
        <ZUITextView
          variant="Label4-Wide"
          color="B02"
          upperCase
          testID={testIDs.TAG}
          style={styles.tag}
        >
          {tag}
        </ZUITextView>
      )}
    </BackBar>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  summary: { flex: 1, paddingVertical: spacing.s2 },
  tag: {
    paddingHorizontal: spacing.s2,
    paddingVertical: spacing.s1,
    borderRadius: radius.s,
    overflow: 'hidden',
    backgroundColor: colors.B06,
  },
}));
