import { ScrollView, StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import { DailyPulseCategory } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { startTransaction } from '@/services/tracing';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { AppText } from '@/ui/text/AppText';
import { lightTheme, ThemeProvider } from '@/ui/theme/useTheme';

import { CardContent, type CardContentProps } from './CardContent';

export const CARD_HEIGHT = 344;
/** Room for the link under a card. */
export const EXTRA_CARD_HEIGHT = 30;

/** A card of the deck, which is white in both themes. One about a single security leads on to it. */
export function DailyPulseCard({ cardData, onFeedBack }: CardContentProps) {
  const navigation = useAppNavigation();
  const { more_about_text } = useActTranslations().portfolio_insights_screen;
  const isAboutOne = cardData.dailyPulseCategory === DailyPulseCategory.INDIVIDUAL_TICKERS;
  const stock = isAboutOne ? cardData.tickerData?.[0] : undefined;
  return (
    <>
      <ThemeProvider theme={lightTheme}>
        <View style={styles.card}>
          {/* Large type may need more room than a card has, and a short phone has less. */}
          <ScrollView nestedScrollEnabled bounces={false} contentContainerStyle={styles.content}>
            <CardContent cardData={cardData} onFeedBack={onFeedBack} />
          </ScrollView>
        </View>
      </ThemeProvider>
      <View style={styles.under}>
        {stock && (
          <AnimatedRipple
            role="link"
            aria-label={undefined}
            showRipple={false}
            style={styles.link}
            onPress={() => {
              startTransaction(SENTRY_TRANSACTIONS.STOCK_DETAILS);
              navigation.navigate(ActRoutes.STOCK_DETAILS, {
                securityId: getStockId(stock.ticker, stock.exchange),
              });
            }}
          >
            <AppText variant="button2" color="BT.2" numberOfLines={1}>
              {`${more_about_text.toUpperCase()} ${stock.name}`}
            </AppText>
          </AnimatedRipple>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  card: { flexShrink: 1, height: CARD_HEIGHT },
  content: { flexGrow: 1 },
  under: { height: EXTRA_CARD_HEIGHT },
  link: { flex: 1, maxWidth: '70%', alignSelf: 'center', justifyContent: 'flex-end' },
});
