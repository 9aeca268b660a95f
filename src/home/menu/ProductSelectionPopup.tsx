import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import * as briefcase from '@/forms-charts/icons/phosphor/briefcase';
import * as trend from '@/forms-charts/icons/phosphor/trend-up';
import { useTranslations } from '@/localisation/context';
import { ActionPopup } from '@/ui/sheets/ActionPopup';

const Briefcase = createIcon(briefcase.regular, phosphor);
const Trend = createIcon(trend.regular, phosphor);

export interface StatementsChoice {
  title: string;
  brokerageDescription: string;
  managedPortfolioDescription: string;
  onBrokeragePress: () => void;
  onManagedPortfolioPress: () => void;
}

interface ProductSelectionPopupProps {
  isVisible: boolean;
  choice?: StatementsChoice;
  onDismiss: () => void;
}

/** Asks which product line is meant. */
export function ProductSelectionPopup({
  isVisible,
  choice,
  onDismiss,
}: ProductSelectionPopupProps) {
  const texts = useTranslations().brand_refresh.homepage_screen;
  const choose = (open?: () => void) => () => {
    onDismiss();
    open?.();
  };
  return (
    <ActionPopup
      visible={isVisible}
      title={choice?.title}
      onDismiss={onDismiss}
      actions={[
        {
          name: texts.brokerage_text,
          description: choice?.brokerageDescription,
          icon: Trend,
          onPress: choose(choice?.onBrokeragePress),
        },
        {
          name: texts.managed_portfolios_text,
          description: choice?.managedPortfolioDescription,
          icon: Briefcase,
          onPress: choose(choice?.onManagedPortfolioPress),
        },
      ]}
    />
  );
}
