import { View } from 'react-native';

import { EditFilled } from '@/forms-charts/icons/EditFilled';
import { PortfolioTitle } from '@/funding/recurring/transfer-plan/PortfolioTitle';
import { transferDetailsCardTestIDs as testIDs } from '@/funding/recurring/transfer-plan/testIds';
import { usePageStyles } from '@/funding/recurring/transfer-plan/usePageStyles';
import { formatCurrency, getNumberWithPercentSign } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { ConversionText } from '@/shared/funding/AmountNotes';
import { useAppSelector } from '@/store/hooks';
import { getPortfolios } from '@/store/portfolio/selectors';
import type { PortfolioId } from '@/store/portfolio/slice';
import type { TransferPlanDetails } from '@/store/user/records';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface TransferDetailsCardProps extends TransferPlanDetails {
  /** The one that the customer came for stands first, whether or not the plan has it. */
  highlightedPortfolioId?: PortfolioId;
  showEditButton?: boolean;
  onEdit?: () => void;
}

/** The total of a transfer, and what each portfolio gets of it. */
export function TransferDetailsCard({
  currency,
  totalAmount,
  amountAllocation,
  percentAllocation,
  highlightedPortfolioId,
  showEditButton,
  onEdit,
}: TransferDetailsCardProps) {
  const page = usePageStyles();
  const styles = useStyles();
  const { transfer_instructions_screen: texts, transfer_plan_form } = useTranslations();
  const portfolios = useAppSelector(getPortfolios);
  const highlighted = highlightedPortfolioId ? [String(highlightedPortfolioId)] : [];
  const currencyOf = (id: string) =>
    portfolios.find((one) => one.id === Number(id))?.currency ?? currency;
  const ids = new Set([...highlighted, ...Object.keys(amountAllocation)]);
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
      {[...ids].map((id) => (
        <View key={id} testID={testIDs.PORTFOLIO_ITEM}>
          <View style={page.row}>
            <View style={page.fill}>
              <PortfolioTitle portfolioId={Number(id)} />
            </View>
            <View style={styles.share}>
              <TextView
                variant="Body-Regular-Sm"
                color="materialOnSurfaceVariant"
                testID={testIDs.PORTFOLIO_PERCENT}
              >
                {amountAllocation[id]
                  ? getNumberWithPercentSign(percentAllocation[id])
                  : transfer_plan_form.no_share_text}
              </TextView>
              {Boolean(amountAllocation[id]) && (
                <TextView variant="Body-Bolder-Md" testID={testIDs.PORTFOLIO_AMOUNT}>
                  {formatCurrency(amountAllocation[id] ?? 0, currency)}
                </TextView>
              )}
            </View>
          </View>
          {Boolean(amountAllocation[id]) && (
            <ConversionText
              showsRate={false}
              from={currency}
              to={currencyOf(id)}
              amount={String(amountAllocation[id])}
            />
          )}
        </View>
      ))}
      {[...new Set(Object.keys(amountAllocation).map(currencyOf))].map((to) => (
        <ConversionText key={to} from={currency} to={to} />
      ))}
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  total: { padding: spacing.s3, borderRadius: 8, backgroundColor: colors.neutralContainer },
  share: { flexShrink: 1, alignItems: 'flex-end' },
}));
