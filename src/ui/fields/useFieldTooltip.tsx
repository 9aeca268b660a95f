import { HelpFilled } from '@/forms-charts/icons/HelpFilled';
import { useTranslations } from '@/localisation/context';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { bottomSheetTestId } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';

export interface TooltipProps {
  showTooltip?: boolean;
  tooltipTitle?: string;
  tooltipDesc?: string;
  /** Called first when the icon is pressed. */
  onTooltipClick?: () => void;
  /** The caller explains in its own way. */
  suppressDefaultTooltip?: boolean;
}

/** An icon for the end of a field's label, and the sheet with the explanation that it opens. */
export function useFieldTooltip({
  showTooltip = false,
  tooltipTitle,
  tooltipDesc,
  onTooltipClick,
  suppressDefaultTooltip = false,
}: TooltipProps) {
  const { general } = useTranslations();
  const [isOpen, open, close] = useBooleanState();
  const renderTooltip = () => (
    <ZUIIconButton
      icon={HelpFilled}
      size={16}
      iconColor="materialOutline"
      aria-label={tooltipTitle || general.learn_more_cta}
      testID={bottomSheetTestId.TOOLTIP}
      hitSlop={{ top: 15, left: 15, right: 15 }}
      style={{ marginRight: 12 }}
      onPress={() => {
        onTooltipClick?.();
        if (!suppressDefaultTooltip) open();
      }}
    />
  );
  return {
    renderTooltip: showTooltip ? renderTooltip : undefined,
    tooltipSheet: (
      <ZUIBottomSheetModal showTitleBar isVisible={isOpen} title={tooltipTitle} onDismiss={close}>
        <ZUITextView variant="Body2-Reg" color="B01" testID={bottomSheetTestId.TOOLTIP_TEXT}>
          {tooltipDesc}
        </ZUITextView>
      </ZUIBottomSheetModal>
    ),
  };
}
