/*
 * Lays out the SRS page: an intro, the portfolio cards, a calculator that folds open, and a link
 * to the help. The portfolio content comes from a hook whose state picks between cards, skeleton
 * and retry. Whether the calculator is open and where its top lies are kept here, and an effect
 * joins the two to scroll it into view. The calculator and the help don't depend on the content,
 * so they stay usable while it loads or after it fails.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';

import { createDrawing } from '@/assets/vectors/createDrawing';
import { PlusIcon } from '@/forms-charts/icons/PlusIcon';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { srsScreenTestIDs } from '@/shared/portfolios/srsTestIds';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { CatalogueSkeleton } from '@/wealth/catalogue/select-portfolio/CatalogueSkeleton';
import { usePortfolioContent } from '@/wealth/catalogue/select-portfolio/useFetchPortfolioContentData';

import { SRS_SCREEN_EVENTS } from './events';
import { SRSCalculatorContainer } from './SRSCalculatorContainer';
import { SRSKnowMore } from './SRSKnowMore';
import { SRSPortfolios } from './SRSPortfolios';

/**
 * showCalculator sets how the calculator starts, until the customer toggles it. scrollTo takes an
 * offset in the scrolled content and may be a new function on each render.
 */
interface SRSContainerProps {
  showCalculator?: boolean;
  scrollTo: (y: number) => void;
}

/** A deck chair under a parasol. */
const Retirement = createDrawing(
  [142, 84, 16],
  [
    ['M82 60l-8 82', 'primaryOnFixedVariant', 3],
    ['M42 66c4-22 22-34 43-32s36 18 36 40z', 'primaryPrimary'],
    ['M67 68.5c2-18 8-30 18-34.5 8 6 12 19 11 37.5z', 'primaryOutlineVariant'],
    ['M92 100l42 44M96 144l48-22M101 110l-9 34', 'primaryOnFixedVariant', 3],
    ['M93 99c8 22 24 30 50 23', 'B08', 6],
  ],
);

/** The bar lies over the top of the page. */
const BAR_SPACE = 64;

export function SRSContainer({ showCalculator = false, scrollTo }: SRSContainerProps) {
  const styles = useStyles();
  const texts = useTranslations().srs_screen;
  // The whole catalogue: a cash portfolio takes SRS savings too.
  const { content, hasFailed, retry } = usePortfolioContent(undefined, {
    showLoader: false,
    skipCarousel: true,
  });
  // Undefined until the first press, so that the opener's wish counts up to then. With
  // showCalculator true, the first press stores false; `??` keeps that false and the calculator
  // closes.
  const [choice, setChoice] = useState<boolean>();
  const isOpen = choice ?? showCalculator;
  // It moves down when the cards come.
  const [calculatorTop, setCalculatorTop] = useState<number>();
  useEffect(() => logAnalytics(SRS_SCREEN_EVENTS.screenLoad), []);

  // Only opening is logged. isOpen still holds the state before the press here, so the check has
  // to look for a closed calculator.
  const toggleCalculator = () => {
    if (!isOpen) logAnalytics(SRS_SCREEN_EVENTS.calculatorExpand);
    setChoice(!isOpen);
  };
  // An effect event reads the latest scrollTo without being a dependency. SRSScreen hands over a
  // new arrow function on each render; as a dependency it would scroll the page back at every
  // render.
  const reveal = useEffectEvent((top: number) => scrollTo(top - BAR_SPACE));
  // Scrolls on opening, and again when the measured top changes while the calculator is open. With
  // the portfolios block at y 300 and 500 high, the top is 800 and the page scrolls to 736, just
  // clear of the bar. Until the first layout the top is undefined and nothing moves; closing
  // doesn't scroll either.
  useEffect(() => {
    if (isOpen && calculatorTop !== undefined) reveal(calculatorTop);
  }, [isOpen, calculatorTop]);
  // Shown only while there is no content: cards that have arrived take precedence over a failure.
  const waiting = hasFailed ? <LoadFailed compact onRetry={retry} /> : <CatalogueSkeleton />;

  // The fragment adds no view of its own, so layout.y below is measured from the parent that holds
  // these blocks. Wrapping them in another view would shift the origin and make the scroll offset
  // wrong.
  return (
    <>
      <View style={styles.intro}>
        <Retirement />
        <ZUITextView role="heading" variant="Price4-Reg" style={styles.centred}>
          {texts.heading_text}
        </ZUITextView>
        <ZUITextView
          variant="Body2-Reg"
          color="B03"
          testID={srsScreenTestIDs.DESCRIPTION}
          style={styles.centred}
        >
          {texts.description_text}
        </ZUITextView>
      </View>
      <View
        style={styles.portfolios}
        onLayout={({ nativeEvent: { layout } }) => setCalculatorTop(layout.y + layout.height)}
      >
        <ZUITextView role="heading" variant="Sub2-Semi">
          {texts.portfolios_caption}
        </ZUITextView>
        {content ? <SRSPortfolios content={content} /> : waiting}
      </View>
      <View style={styles.calculator}>
        <AnimatedRipple
          role="button"
          aria-label={undefined}
          aria-expanded={isOpen}
          throttleTime={0}
          scaleOnPress={false}
          style={styles.toggle}
          onPress={toggleCalculator}
        >
          <View style={styles.grow}>
            <ZUITextView variant="Sub2-Semi">{texts.calculator_section.expand_cta}</ZUITextView>
            <ZUITextView variant="Caption1-Reg" color="B03">
              {texts.calculator_section.caption}
            </ZUITextView>
          </View>
          <ZUIIcon source={PlusIcon} size={16} color="B07" variant={isOpen ? 'minus' : 'plus'} />
        </AnimatedRipple>
        {/* Closing it keeps what was typed. */}
        <View style={!isOpen && styles.hidden}>
          <SRSCalculatorContainer />
        </View>
      </View>
      <SRSKnowMore />
    </>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  intro: { alignItems: 'center', gap: spacing.s3, padding: spacing.s6, paddingTop: spacing.s2 },
  centred: { textAlign: 'center' },
  portfolios: {
    gap: spacing.s3,
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s6,
    borderTopWidth: 0.5,
    borderBottomWidth: 0.5,
    borderColor: colors.B04,
  },
  calculator: { borderBottomWidth: 0.5, borderColor: colors.B04 },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: spacing.s4, padding: spacing.s4 },
  grow: { flex: 1 },
  hidden: { display: 'none' },
}));
