import { View } from 'react-native';

import { transferPlanFormTestIDs as testIDs } from '@/funding/recurring/transfer-plan/testIds';
import { usePageStyles } from '@/funding/recurring/transfer-plan/usePageStyles';
import { getNumberWithPercentSign } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { ZelBadge } from '@/ui/surfaces/ZelBadge';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { type PlanValues, type Shares, WHOLE } from './planValues';
import { PortfolioAllocationField } from './PortfolioAllocationField';
import { ProgressIndicatorCompleted, ProgressIndicatorIncomplete } from './progressIcons';

interface PortfolioAllocationFieldListProps {
  portfolios: readonly { id: number; name: string }[];
  values: PlanValues;
  totalPercentage: number;
  highlightedPortfolioId?: number;
  onChange: (shares: Shares) => void;
}

export function PortfolioAllocationFieldList({
  portfolios,
  values,
  totalPercentage,
  highlightedPortfolioId,
  onChange,
}: PortfolioAllocationFieldListProps) {
  const page = usePageStyles();
  const styles = useStyles();
  const texts = useTranslations().transfer_plan_form;
  const isComplete = totalPercentage === WHOLE;
  const isHighlighted = ({ id }: { id: number }) => id === highlightedPortfolioId;
  return (
    <View style={[page.card, styles.list]}>
      <View style={styles.header}>
        <View style={page.row}>
          <TextView
            role="heading"
            variant="Body-Bolder-Lg"
            style={page.fill}
            testID={testIDs.SHARE_DETAILS_CAPTION}
          >
            {texts.allocation_caption}
          </TextView>
          <ZelBadge
            text={getNumberWithPercentSign(totalPercentage)}
            icon={isComplete ? ProgressIndicatorCompleted : ProgressIndicatorIncomplete}
          />
        </View>
        <TextView
          variant="Body-Regular-Sm"
          color="materialOnSurfaceVariant"
          testID={testIDs.FUND_ALLOCATION_INSTRUCTION_TEXT}
        >
          {texts.allocation_text}
        </TextView>
      </View>
      {portfolios
        .toSorted((one, other) => Number(isHighlighted(other)) - Number(isHighlighted(one)))
        .map((portfolio) => (
          <PortfolioAllocationField
            key={portfolio.id}
            portfolio={portfolio}
            values={values}
            isHighlighted={isHighlighted(portfolio)}
            onChange={(share) => onChange({ ...values.percentAllocation, [portfolio.id]: share })}
          />
        ))}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  list: { padding: 0, gap: 0, overflow: 'hidden' },
  header: { padding: spacing.s3, gap: spacing.s1 },
}));
