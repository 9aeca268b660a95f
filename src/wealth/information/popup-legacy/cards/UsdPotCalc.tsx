/*
 * Stacks the invested amount, a slider, the projected amount and a disclaimer. One hook supplies
 * the props of these parts, so the card itself holds no state and does no sums.
 */
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZUISlider } from '@/ui/controls/ZUISlider';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { useUsdPot } from '@/wealth/information/popup/cards/shared/useUsdPot';
import type { PopupCardProps } from '@/wealth/information/popup/shared/PopupCardProps';

import { CaptionedAmount } from './CaptionedAmount';
import { cardStyles } from './cardThemes';
import { DisclaimerAccordion } from './DisclaimerAccordion';

/** What US dollars become in a year, here and in a savings account. */
export function UsdPotCalc({ theme = 'light' }: PopupCardProps) {
  // The slider takes no theme prop here, so ThemeScope tells it whether it is on dark. The two
  // amounts get the theme directly.
  const { fd_details } = useTranslations().portfolio_data_screen;
  const { invested, projected, disclaimer, slider } = useUsdPot();
  return (
    <View style={cardStyles.stack}>
      <CaptionedAmount {...invested} theme={theme} />
      <ThemeScope isDark={theme === 'dark'}>
        <ZUISlider {...slider} />
      </ThemeScope>
      <CaptionedAmount {...projected} theme={theme} />
      <DisclaimerAccordion title={fd_details.disclaimer} disclaimer={disclaimer} />
    </View>
  );
}
