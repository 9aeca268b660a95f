/*
 * Offers the simple and the time-weighted return as two radio rows in a bottom sheet, each with
 * its percentage. It keeps no state: the caller supplies the current option and the figures, gets
 * the pressed option through onSelection, and has to close the sheet itself.
 */
import { PORTFOLIO_RETURN_OPTIONS, type PortfolioReturnOption } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { RadioRow } from '@/ui/controls/RadioRow';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

import { NO_FIGURE } from './figureTexts';

const { SIMPLE, TIME_WEIGHTED } = PORTFOLIO_RETURN_OPTIONS;

interface PerformanceMeasuresPopUpProps {
  visible: boolean;
  /** Both are written out, without a percent sign. */
  pnlInceptionPercent: string;
  twrPercent: string;
  portfolioReturnOption?: string;
  onSelection: (option: PortfolioReturnOption) => void;
  onDismiss: () => void;
}

/** Lets the customer choose which percentage stands beside their return. */
export function PerformanceMeasuresPopUp({
  visible,
  pnlInceptionPercent,
  twrPercent,
  portfolioReturnOption,
  onSelection,
  onDismiss,
}: PerformanceMeasuresPopUpProps) {
  const { fonts } = useTheme();
  const texts = useTranslations().portfolio;
  // Anything but the time-weighted option, including none or an unknown string, counts as simple,
  // so one row is always selected.
  const chosen = portfolioReturnOption === TIME_WEIGHTED ? TIME_WEIGHTED : SIMPLE;
  // With "as const" each option keeps its literal type, which onSelection requires.
  const measures = [
    [SIMPLE, texts.simpleReturn, texts.simpleReturnText, pnlInceptionPercent],
    [TIME_WEIGHTED, texts.timeWeightedReturn, texts.timeWeightedReturnText, twrPercent],
  ] as const;
  // An empty percentage shows NO_FIGURE instead of a lone percent sign. The check is on text, so
  // '0' still reads '0%'.
  return (
    <ZUIBottomSheet
      isVisible={visible}
      title={texts.performanceMeasureCaption}
      onDismiss={onDismiss}
    >
      <RadioGroup aria-label={texts.performanceMeasureCaption}>
        {measures.map(([option, title, description, percent]) => (
          <RadioRow
            key={option}
            title={title}
            caption={description}
            isSelected={option === chosen}
            onPress={() => onSelection(option)}
          >
            <ZUITextView variant="Sub3-Semi" style={fonts.figures}>
              {percent ? `${percent}%` : NO_FIGURE}
            </ZUITextView>
          </RadioRow>
        ))}
      </RadioGroup>
    </ZUIBottomSheet>
  );
}
