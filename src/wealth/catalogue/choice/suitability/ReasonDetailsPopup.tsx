import { useTranslations } from '@/localisation/context';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { spacing } from '@/ui/theme/tokens';
import {
  getSuitabilityReasons,
  type SuitabilityReason,
} from '@/wealth/suitability/reasons/getSuitabilityReasons';

interface ReasonDetailsPopupProps {
  isVisible: boolean;
  reasonKey: string;
  onViewSuitable: (reason?: SuitabilityReason) => void;
  onDismiss: () => void;
}

/** What one warning means for the customer's money. */
export function ReasonDetailsPopup({
  reasonKey,
  onViewSuitable,
  ...sheet
}: ReasonDetailsPopupProps) {
  const texts = useTranslations().suitability_screen;
  const reasons: Partial<Record<string, SuitabilityReason>> = getSuitabilityReasons(
    texts.suitability_reasons,
  );
  const details: Partial<Record<string, string>> = texts.reason_details;
  const reason = reasons[reasonKey];
  return (
    <ChoicePopup
      {...sheet}
      showTitleBar
      title={texts.reason_details_title}
      primaryText={texts.other_portfolios_cta}
      onPrimaryPress={() => onViewSuitable(reason)}
    >
      <ZUITextView variant="Sub3-Semi">{reason?.messageText}</ZUITextView>
      <ZUITextView variant="Body2-Reg" color="B03" style={{ marginTop: spacing.s2 }}>
        {details[reasonKey]}
      </ZUITextView>
    </ChoicePopup>
  );
}
