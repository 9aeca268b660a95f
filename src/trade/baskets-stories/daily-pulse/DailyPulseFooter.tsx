import { StyleSheet, View } from 'react-native';

import { openContentLink } from '@/app/links/openContentLink';
import { DailyPulseABTestingCategory } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch } from '@/store/hooks';
import type {
  DailyPulseCardData,
  DailyPulseNavigationTab,
} from '@/trade/baskets-stories/store/dailyPulseThunks';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { AppButton } from '@/ui/press/AppButton';
import type { LegacyLookProps } from '@/ui/press/legacyButtons';
import { AppText } from '@/ui/text/AppText';
import { getColor } from '@/ui/theme/appTheme';

import { INSIGHTS_EVENTS } from './insightsEvents';

export const FOOTER_HEIGHT = 110;

const EVENTS = INSIGHTS_EVENTS(DailyPulseABTestingCategory.CATEGORY_A);

const looks = {
  primary: { type: 'primary', theme: 'dark', fillType: 'solid' },
  secondary: {
    type: 'at-transparent',
    theme: 'light',
    fillType: 'outlined',
    propTextColor: 'BT.3',
  },
} satisfies Record<string, LegacyLookProps>;

const lookOf = (tab: DailyPulseNavigationTab) => (tab.toBeHighlighted ? 'primary' : 'secondary');

interface DailyPulseFooterProps {
  cardData: DailyPulseCardData;
  goToNextCard: () => void;
  goToPrevCard: () => void;
  openDisclaimer: () => void;
}

/** The buttons under a card of the deck. */
export function DailyPulseFooter({
  cardData,
  goToNextCard,
  goToPrevCard,
  openDisclaimer,
}: DailyPulseFooterProps) {
  const dispatch = useAppDispatch();
  const { disclaimer_cta } = useActTranslations().portfolio_insights_screen;
  const press = (tab: DailyPulseNavigationTab) => {
    const text = tab.displayText?.toLowerCase() ?? '';
    logAnalytics(EVENTS.buttonClick(text, lookOf(tab), cardData.dailyPulseCategory));
    if (tab.link) dispatch(openContentLink(tab.link));
    else if (tab.moveToNextPage) goToNextCard();
    else goToPrevCard();
  };
  return (
    <View style={styles.footer}>
      <View style={styles.buttons}>
        {cardData.navigationTab?.map((tab, index) => (
          <AppButton
            key={index}
            {...looks[lookOf(tab)]}
            throttle
            size="small"
            textVariant="subtitle4"
            style={[styles.button, styles[lookOf(tab)]]}
            onPress={() => press(tab)}
          >
            {tab.displayText}
          </AppButton>
        ))}
      </View>
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        showRipple={false}
        style={styles.disclaimer}
        onPress={openDisclaimer}
      >
        <AppText variant="caption1" color="BT.3">
          {disclaimer_cta}
        </AppText>
      </AnimatedRipple>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { minHeight: FOOTER_HEIGHT },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    gap: 8,
    padding: 24,
    paddingBottom: 12,
  },
  button: { width: 144, flexShrink: 1, paddingHorizontal: 0, borderRadius: 20 },
  primary: { backgroundColor: '#3D56F0', borderColor: '#3D56F0' },
  secondary: { borderColor: getColor('BT.3') },
  disclaimer: { alignSelf: 'center', padding: 4 },
});
