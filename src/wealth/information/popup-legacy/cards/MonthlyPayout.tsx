/*
 * Presents the payout text, a row of figures and a link to learn more, with one shared place below
 * for an explanation. The hook owns that explanation: the card shows whatever it currently holds
 * and nothing when it is undefined. Pressing the link calls the hook's handler, and each figure
 * brings its own handler along.
 */
import { View } from 'react-native';

import { Announced } from '@/ui/feedback/Announced';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { addPackage } from '@/ui/testIds';
import { AppText } from '@/ui/text/AppText';
import { getColor, spacing } from '@/ui/theme/appTheme';
import { useMonthlyPayout } from '@/wealth/information/popup/cards/shared/useMonthlyPayout';
import type { PopupCardProps } from '@/wealth/information/popup/shared/PopupCardProps';

import { ic_info_speech_bubble as Info } from './cardIcons';
import { CARD_THEMES, cardStyles } from './cardThemes';
import { Dividend } from './Dividend';

/**
 * These ids belong to this card alone; the tooltip buttons inside the figures use the shared
 * dividend ids.
 */
const testIds = addPackage({
  CONTAINER: 'monthlyPayoutContainer',
  PAYOUT_TEXT: 'payoutText',
  POP_UP_TEXT: 'payoutInfoPopupText',
  INFO_ICON_BUTTON: 'infoIconButton',
  INFO_ICON: 'infoIcon',
  LEARN_MORE_TEXT: 'learnMoreText',
  DIVIDEND_SECTION: 'dividend_section',
});

/** What an income portfolio aims to pay out. Explanations unfold in place: the card is on a sheet already. */
export function MonthlyPayout({ portfolioType, theme = 'light' }: PopupCardProps) {
  const look = CARD_THEMES[theme];
  // A single explanation is held at a time, so a new one takes the place of the last instead of
  // adding to it.
  const { texts, figures, explanation, explainPayouts } = useMonthlyPayout(portfolioType);
  // The link counts as expanded only while the explanation is its own text; one that belongs to a
  // figure leaves it collapsed for screen readers. The Announced wrapper is mounted together with
  // the explanation. Captions are the keys of the figures and must therefore differ.
  return (
    <View testID={testIds.CONTAINER} style={cardStyles.stack}>
      <AppText variant="body2" color={look.label} testID={testIds.PAYOUT_TEXT}>
        {texts.payout_text}
      </AppText>
      <View testID={testIds.DIVIDEND_SECTION} style={styles.figures}>
        {figures.map((figure) => (
          <Dividend key={figure.caption} {...figure} isThemeDark={theme === 'dark'} />
        ))}
      </View>
      <AnimatedRipple
        role="button"
        aria-label={texts.learn_more_cta}
        aria-expanded={explanation === texts.info_text}
        throttleTime={0}
        testID={testIds.INFO_ICON_BUTTON}
        style={styles.learnMore}
        onPress={explainPayouts}
      >
        <Info width={20} height={20} color={getColor(look.link)} testID={testIds.INFO_ICON} />
        <AppText variant="button2" color={look.link} testID={testIds.LEARN_MORE_TEXT}>
          {texts.learn_more_cta}
        </AppText>
      </AnimatedRipple>
      {explanation !== undefined && (
        <Announced>
          <AppText variant="caption1" color={look.description} testID={testIds.POP_UP_TEXT}>
            {explanation}
          </AppText>
        </Announced>
      )}
    </View>
  );
}

/**
 * Figures that don't fit side by side wrap, with separate gaps for columns and lines. The link
 * aligns itself to the start, so its pressable area is no wider than its content.
 */
const styles = {
  figures: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.xxl, rowGap: spacing.s },
  learnMore: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing.xxs,
  },
} as const;
