import { View } from 'react-native';

import { PORTFOLIO_RETURN_OPTIONS, type PortfolioReturnOption } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import { ZUIRadioButton } from '@/ui/controls/ZUIRadioButton';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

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
  const styles = useStyles();
  const { fonts } = useTheme();
  const texts = useTranslations().portfolio;
  const chosen = portfolioReturnOption === TIME_WEIGHTED ? TIME_WEIGHTED : SIMPLE;
  const measures = [
    [SIMPLE, texts.simpleReturn, texts.simpleReturnText, pnlInceptionPercent],
    [TIME_WEIGHTED, texts.timeWeightedReturn, texts.timeWeightedReturnText, twrPercent],
  ] as const;
  return (
    <ZUIBottomSheet
      isVisible={visible}
      title={texts.performanceMeasureCaption}
      onDismiss={onDismiss}
    >
      <View role="radiogroup" aria-label={texts.performanceMeasureCaption}>
        {measures.map(([option, title, description, percent]) => (
          <AnimatedRipple
            key={option}
            role="radio"
            aria-label={undefined}
            aria-checked={option === chosen}
            onPress={() => onSelection(option)}
            style={[styles.row, option === chosen && styles.chosen]}
          >
            <ZUIRadioButton value={option} status={option === chosen ? 'checked' : 'unchecked'} />
            <View style={styles.texts}>
              <ZUITextView variant="Sub3-Semi">{title}</ZUITextView>
              <ZUITextView variant="Caption1-Reg" color="B03">
                {description}
              </ZUITextView>
            </View>
            <ZUITextView variant="Sub3-Semi" style={fonts.figures}>
              {percent ? `${percent}%` : NO_FIGURE}
            </ZUITextView>
          </AnimatedRipple>
        ))}
      </View>
    </ZUIBottomSheet>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    padding: spacing.s3,
    borderRadius: radius.m,
  },
  chosen: { backgroundColor: colors.B06 },
  texts: { flex: 1, gap: spacing.s1 },
}));
