/*
 * Shows the portfolio's worth on the selected day, with a chip below for the change in the period
 * and a text saying since when. Most texts come from the shared figures record and reach
 * FigureText as derived values, while colours, arrow and signs follow the flags and change with a
 * render. The amount and the percentage are coloured separately, because their directions can
 * differ. Presses are only reported to the caller, which decides what they open.
 */
import { View } from 'react-native';
import { useDerivedValue } from 'react-native-reanimated';

import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { useTranslations } from '@/localisation/context';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { useSharedState } from '@/ui/hooks/useSharedState';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ToolTipButton } from '@/ui/press/ToolTipButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';
import { testIds as graphTestIds } from '@/wealth/dashboard/portfolio-details/graph/testIds';

import { ChangeIndicatorView } from './ChangeIndicatorView';
import { CHANGE_LOOKS } from './changeLooks';
import { FigureText } from './FigureText';
import { NO_FIGURE, type SelectionFlags, withoutMinus } from './figureTexts';
import { portfolioGraphDynamicPillTestIds as ids } from './testIds';
import { useIsNarrow } from './useIsNarrow';
import { type Figures, useFigure } from './useSelectionFigures';

interface SelectedValueProps {
  figures: Figures;
  flags: SelectionFlags;
  /**
   * Used for the price alone; the change text in the record already carries its own sign.
   */
  currencySign: string;
  onInformationPress: () => void;
  onReturnPress: () => void;
}

/** What the portfolio was worth on the selected day, and what it had earned in the period by then. */
export function SelectedValue({
  figures,
  flags: { changeType, returnType },
  currencySign,
  onInformationPress,
  onReturnPress,
}: SelectedValueProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  const texts = useTranslations().portfolio;
  // The amount's direction sets the chip's tint, arrow and caret colour; the percentage takes its
  // colour from returnType further down.
  const { color, tint, sign } = CHANGE_LOOKS[changeType];
  const isNarrow = useIsNarrow();
  // The two conditions stack different things: a narrow screen puts the since text under the chip,
  // and large text puts the percentage under the amount inside the chip. Both can hold at once.
  const isTextLarge = useLargeText();
  const caption = useFigure(figures, 'captionText');
  const since = useFigure(figures, 'sinceText');
  // The arrow already tells the direction, so '-$12.50' is shown as '$12.50'. A lone '-' for a
  // missing figure stays as it is.
  const change = useDerivedValue(() => withoutMinus(figures.get().changeText));
  const percentage = useDerivedValue(() => {
    const { returnText } = figures.get();
    // Without this a missing return would read as '(-)'.
    if (returnText === NO_FIGURE) return '';
    // A time-weighted return can go the other way than the amount, and then than the arrow.
    if (returnType === changeType) return `(${withoutMinus(returnText)})`;
    // Here the arrow does not speak for the percentage, so the sign is written out. With a falling
    // amount, '3.2%' and a positive return give '(+3.2%)'; with a rising amount, '-3.2%' stays
    // '(-3.2%)'. Had both fallen, the line above would give '(3.2%)'.
    return `(${returnType === 'positive' ? '+' : ''}${returnText})`;
  });

  // A neutral change has no sign, so its arrow view is left out altogether. Otherwise
  // ChangeIndicatorView gets the styles for both arrows, and the one that does not apply is made
  // transparent.
  return (
    <View style={styles.block}>
      <View style={styles.caption}>
        <FigureText text={caption} color="B03" />
        <ToolTipButton
          aria-label={texts.currentValue}
          iconColor="B03"
          onPress={onInformationPress}
        />
      </View>
      <Price figures={figures} currencySign={currencySign} />
      <View style={[styles.returns, isNarrow && styles.stacked]}>
        <AnimatedRipple
          role="button"
          aria-label={undefined}
          accessibilityHint={texts.performanceMeasureCaption}
          onPress={onReturnPress}
          style={[styles.chip, { backgroundColor: colors[tint] }]}
        >
          {sign && (
            <View role="img" aria-label={sign}>
              <ChangeIndicatorView
                animatedStyle={{
                  upIconStyle: changeType !== 'positive' && styles.hidden,
                  downIconStyle: changeType !== 'negative' && styles.hidden,
                }}
              />
            </View>
          )}
          <View style={[styles.change, isTextLarge && styles.stacked]}>
            <FigureText text={change} variant="Caption1-Semi" color={color} testID={ids.CHANGE} />
            <FigureText
              text={percentage}
              variant="Caption1-Semi"
              color={CHANGE_LOOKS[returnType].color}
              testID={ids.RETURN}
            />
          </View>
          <ZUIIcon source={CaretDown} size={10} color={color} />
        </AnimatedRipple>
        <FigureText text={since} color="B03" testID={graphTestIds.SINCE_FIRST_DEPOSITE} />
      </View>
    </View>
  );
}

function Price({ figures, currencySign }: Pick<SelectedValueProps, 'figures' | 'currencySign'>) {
  const { fonts } = useTheme();
  // The price is needed as a plain string to be split, so it is read into the render here. Being a
  // separate component keeps those renders away from the rest of the block.
  const price = useSharedState(useFigure(figures, 'priceText'));
  // '1,234.56' splits into '1,234' and '56', and the smaller cents get their point back when
  // drawn. A text without a point has no cents, and the lone '-' is drawn without a currency sign.
  const [whole, cents] = price.split('.');
  return (
    <ZUITextView variant="Price1-Reg" color="B01" style={fonts.figures} testID={ids.VALUE}>
      {price !== NO_FIGURE && (
        <ZUITextView variant="Price3-Reg" color="B03">{`${currencySign} `}</ZUITextView>
      )}
      {whole}
      {cents && <ZUITextView variant="Price3-Reg" color="B03">{`.${cents}`}</ZUITextView>}
    </ZUITextView>
  );
}

/**
 * stacked comes after returns or change in the style arrays, so its column direction and alignment
 * win over theirs.
 */
const useStyles = makeStyles(({ radius, spacing }) => ({
  block: { gap: spacing.s1 },
  caption: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  // It never wraps, or the graph would move under the finger.
  returns: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  stacked: { flexDirection: 'column', alignItems: 'flex-start' },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s1,
    paddingHorizontal: spacing.s2,
    paddingVertical: spacing.s1,
    borderRadius: radius.s,
  },
  change: { flexShrink: 1, flexDirection: 'row', gap: spacing.s1 },
  hidden: { opacity: 0 },
}));
