import { getPortfolioIcons, getPortfolioLabels } from '@/app/init/store/selectors';
import { GraphUp } from '@/forms-charts/icons/GraphUp';
import { ChoiceCard } from '@/funding/recurring/egiro/listing/ChoiceCard';
import type { PortfolioOption } from '@/funding/recurring/instructions/portfolioOptions';
import { useAppSelector } from '@/store/hooks';
import { addPrefixToID } from '@/ui/testIds';
import { TextView } from '@/ui/text/TextView';

const CHECK_MARK = addPrefixToID('portfolio_check_mark');

interface PortfolioChoiceProps {
  option: PortfolioOption;
  isSelected: boolean;
  onPress: () => void;
  testID: string;
}

/** A portfolio among several: its kind, then what the customer calls it. */
export function PortfolioChoice({ option, ...card }: PortfolioChoiceProps) {
  const { value, label, portfolioType, theme, amount, portfolioTransferableAmount } = option;
  const kind = useAppSelector(getPortfolioLabels)[theme || portfolioType];
  const uri = useAppSelector((state) => getPortfolioIcons(state, value)?.iconV2Uri);
  const isSource = portfolioTransferableAmount !== undefined;
  return (
    <ChoiceCard {...card} icon={uri ? { uri } : GraphUp} checkboxTestID={CHECK_MARK}>
      <TextView variant="Title-Regular-Sm">{kind ?? label}</TextView>
      <TextView variant="Body-Regular-Sm" color="materialOnSurfaceVariant">
        {isSource && amount ? `${label} · ${amount}` : label}
      </TextView>
    </ChoiceCard>
  );
}
