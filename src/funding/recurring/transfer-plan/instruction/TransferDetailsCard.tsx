import { View } from 'react-native';

import { EditFilled } from '@/forms-charts/icons/EditFilled';
import { PortfolioTitle } from '@/funding/recurring/transfer-plan/PortfolioTitle';
import { transferDetailsCardTestIDs as testIDs } from '@/funding/recurring/transfer-plan/testIds';
import { usePageStyles } from '@/funding/recurring/transfer-plan/usePageStyles';
import { formatCurrency, getNumberWithPercentSign } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import type { TransferPlanDetails } from '@/store/user/records';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface TransferDetailsCardProps extends TransferPlanDetails {
  showEditButton?: boolean;
  onEdit?: () => void;
}

/** The total of a transfer, and what each portfolio gets of it. */
export function TransferDetailsCard({
  currency,
  totalAmount,
  amountAllocation,
  percentAllocation,
  showEditButton,
  onEdit,
}: TransferDetailsCardProps) {
  const page = usePageStyles();
  const styles = useStyles();
  const texts = useTranslations().transfer_instructions_screen;
  return (
    <View style={page.card} testID={testIDs.CONTAINER}>
      <View style={page.row}>
        <TextView role="heading" variant="Body-Bolder-Lg" style={page.fill}>
          {texts.details_caption}
        </TextView>
        {showEditButton && (
          <ZUITextButton icon={EditFilled} testID={testIDs.EDIT_BUTTON} onPress={onEdit}>
            {texts.edit_cta}
          </ZUITextButton>
        )}
      </View>
      <View style={styles.total}>
        <TextView variant="Body-Regular-Sm" color="materialOnSurfaceVariant">
          {texts.total_text}
        </TextView>
        <TextView variant="Price3-Reg" testID={testIDs.TOTAL_AMOUNT}>
          {formatCurrency(totalAmount, currency)}
        </TextView>
      </View>
      {Object.entries(amountAllocation).map(([id, amount]) => (
        <View key={id} style={page.row} testID={testIDs.PORTFOLIO_ITEM}>
          <PortfolioTitle portfolioId={Number(id)} />
          <View style={styles.share}>
            <TextView
              variant="Body-Regular-Sm"
              color="materialOnSurfaceVariant"
              testID={testIDs.PORTFOLIO_PERCENT}
            >
              {getNumberWithPercentSign(percentAllocation[id])}
            </TextView>
            <TextView variant="Body-Bolder-Md" testID={testIDs.PORTFOLIO_AMOUNT}>
              {formatCurrency(amount, currency)}
            </TextView>
          </View>
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  total: { padding: spacing.s3, borderRadius: 8, backgroundColor: colors.neutralContainer },
  share: { alignItems: 'flex-end' },
}));
