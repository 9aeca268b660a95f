import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular } from '@/forms-charts/icons/phosphor/infinity';
import { useTranslations } from '@/localisation/context';
import { ChoiceListPopup } from '@/ui/sheets/ChoiceListPopup';

const Unlimited = createIcon(regular, phosphor);

interface AutoInvestRedirectPopupProps {
  isVisible: boolean;
  onDismiss: () => void;
  existingRBcount: number;
  onNavigateToAllRB: () => void;
  onNavigateToRBsetup: () => void;
}

/** Asks customers with recurring buys whether they want another one. */
export function AutoInvestRedirectPopup({
  isVisible,
  onDismiss,
  existingRBcount,
  onNavigateToAllRB,
  onNavigateToRBsetup,
}: AutoInvestRedirectPopupProps) {
  const texts = useTranslations().brand_refresh.stock_details_screen.auto_invest_popup;
  return (
    <ChoiceListPopup
      isVisible={isVisible}
      title={texts.title_text}
      iconWidth={20}
      onDismiss={onDismiss}
      data={[
        {
          icon: Unlimited,
          title: texts.setup_auto_invest_text,
          description: texts.make_trading_easy_text,
          onPress: onNavigateToRBsetup,
        },
        {
          icon: Unlimited,
          title: texts.view_all_investments_text,
          count: existingRBcount,
          onPress: onNavigateToAllRB,
        },
      ]}
    />
  );
}
