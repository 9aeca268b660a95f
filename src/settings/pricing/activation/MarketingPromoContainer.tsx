/*
 * Lays out the promo page: a greeting with a cross, a scrolling middle with stocks and two cards,
 * and a fixed section at the bottom. The container holds the only state, whether the steps sheet
 * is open, and passes texts and handlers down to the parts. Each way on is logged first and then
 * acts: the cross resets navigation to the dashboard, a stock replaces this page, the investing
 * card opens the sheet and the bottom button goes to the discover page.
 */
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { navigation as appNavigation } from '@/app/navigation/navigation';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes, Routes } from '@/constants/routes';
import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as compass } from '@/forms-charts/icons/phosphor/compass';
import { regular as lightbulb } from '@/forms-charts/icons/phosphor/lightbulb';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import type { Translations } from '@/localisation/strings';
import { logAnalytics } from '@/services/analytics/logEvent';
import { startTransaction } from '@/services/tracing';
import { useAppSelector } from '@/store/hooks';
import { getDisplayFirstName } from '@/store/user/selectors';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { PageCross } from '@/ui/press/PageCross';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { useSplit } from '@/ui/surfaces/useSplit';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { InvestmentStepsSheet } from './InvestmentStepsSheet';
import { MARKETING_PROMO_EVENTS } from './marketingPromoEvents';
import { type PopularStock, popularStocks } from './popularStocks';
import { SecurityCard } from './SecurityCard';

/**
 * SECURITY_CARD goes to each stock card, so a query by it finds as many as popularStocks has
 * entries, which is six.
 */
const testIds = addPackage({
  CONTAINER: 'marketing_promo_container',
  HEADER_CONTAINER: 'marketing_promo_header_container',
  WELCOME_TEXT: 'marketing_promo_welcome_text',
  HEADER_CAPTION: 'marketing_promo_header_caption',
  CLOSE_ICON: 'marketing_promo_close_icon',
  STOCK_CONTAINER: 'marketing_promo_stock_container',
  STOCK_CAPTION: 'marketing_promo_stock_caption',
  SECURITY_CARD: 'marketing_promo_security_card',
  ZERO_FEES_CARD_CONTAINER: 'marketing_promo_zero_fees_card_container',
  ZERO_FEES_CARD_DESCRIPTION: 'marketing_promo_zero_fees_card_description',
  ZERO_FEES_CARD_CHIP_BUTTON: 'marketing_promo_zero_fees_card_chip_button',
  START_INVESTING_CARD_CONTAINER: 'marketing_promo_start_investing_card_container',
  START_INVESTING_CARD_CAPTION: 'marketing_promo_start_investing_card_caption',
  START_INVESTING_CARD_DESCRIPTION: 'marketing_promo_start_investing_card_description',
  BOTTOM_SECTION_CONTAINER: 'marketing_promo_bottom_section_container',
  BOTTOM_SECTION_DESCRIPTION: 'marketing_promo_bottom_section_description',
  BOTTOM_SECTION_CTA: 'marketing_promo_bottom_section_cta',
});

/**
 * Taken from the translations, so a part that reads a text its section doesn't have fails the type
 * check.
 */
type Strings = Translations['at']['marketing_promo_screen'];

/**
 * Made once, outside the components: an icon created during a render would be a new component type
 * each time, and React would mount it afresh.
 */
const Compass = createIcon(compass, phosphor);
const Lightbulb = createIcon(lightbulb, phosphor);

/** Invites somebody whose brokerage account has just been opened to buy a first share. */
export function MarketingPromoContainer() {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const strings = useActTranslations().marketing_promo_screen;
  const userName = useAppSelector(getDisplayFirstName);
  // Kept here rather than in the card, because the card opens the sheet but the sheet, a sibling,
  // closes it.
  const [isVisible, showSteps, hideSteps] = useBooleanState();
  // The empty list logs the screen once per mount, not at each render or when the sheet opens and
  // closes.
  useEffect(() => logAnalytics(MARKETING_PROMO_EVENTS.screenLoad()), []);

  const handleClose = () => {
    logAnalytics(MARKETING_PROMO_EVENTS.closeButtonClick());
    // The dashboard becomes the only route, with index 0 pointing at it, so there is no way back
    // to the promo.
    appNavigation.reset({ index: 0, routes: [{ name: Routes.DASHBOARD }] });
  };
  // Nothing is navigated here: the sheet opens over the page, and dismissing it leaves the
  // customer where they were.
  const handleInvestingCardPress = () => {
    logAnalytics(MARKETING_PROMO_EVENTS.firstTimeInvestingCardClick());
    showSteps();
  };
  const handleDiscoverMore = () => {
    logAnalytics(MARKETING_PROMO_EVENTS.discoverMoreClick());
    // Unlike the cross, this doesn't reset the routes.
    navigation.navigate(ActRoutes.DISCOVER);
  };
  // The header and the bottom section stand outside the ScrollView, so they stay in place while
  // the cards scroll between them. The sheet is always rendered and is shown by isVisible alone.
  return (
    <View testID={testIds.CONTAINER} style={styles.page}>
      <Header userName={userName} strings={strings.header_section} onClose={handleClose} />
      <ScrollView
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <PopularStocks
          stocks={popularStocks}
          strings={strings.popular_stocks_section}
          navigation={navigation}
        />
        <ZeroFeesCard strings={strings.zero_fees_card} />
        <StartInvestingCard
          strings={strings.first_time_investing_card}
          onPress={handleInvestingCardPress}
        />
      </ScrollView>
      <BottomSection strings={strings.bottom_section} onDiscoverMore={handleDiscoverMore} />
      <InvestmentStepsSheet isVisible={isVisible} onDismiss={hideSteps} />
    </View>
  );
}

interface HeaderProps {
  userName: string;
  strings: Strings['header_section'];
  onClose: () => void;
}

/**
 * The name goes into the firstName placeholder of the welcome text. The texts take all the free
 * width, which keeps the cross at the far edge however short the greeting is.
 */
function Header({ userName, strings, onClose }: HeaderProps) {
  const styles = useStyles();
  return (
    <View testID={testIds.HEADER_CONTAINER} style={styles.header}>
      <View style={styles.texts}>
        <ZUITextView role="heading" variant="Price3-Reg" testID={testIds.WELCOME_TEXT}>
          {interpolate(strings.welcome_text, { firstName: userName })}
        </ZUITextView>
        <ZUITextView color="B03" testID={testIds.HEADER_CAPTION}>
          {strings.caption}
        </ZUITextView>
      </View>
      <PageCross size={20} testID={testIds.CLOSE_ICON} onPress={onClose} />
    </View>
  );
}

interface PopularStocksProps {
  stocks: readonly PopularStock[];
  strings: Strings['popular_stocks_section'];
  /**
   * Only replace is let through, so a stock can't be pushed on top of the promo by mistake.
   */
  navigation: Pick<ReturnType<typeof useAppNavigation>, 'replace'>;
}

/**
 * Spreads each stock into its card. The stock's id serves as the key and comes back through
 * onPress, so one handler does for all the cards.
 */
function PopularStocks({ stocks, strings, navigation }: PopularStocksProps) {
  const styles = useStyles();
  /** Going back from the stock leads to the home, not here again. */
  const handleStockCardPress = (securityId: string) => {
    logAnalytics(MARKETING_PROMO_EVENTS.stockCardClick());
    // Started before navigating, so that the time it takes to open the stock is part of the
    // measurement.
    startTransaction(SENTRY_TRANSACTIONS.STOCK_DETAILS);
    const sourceScreen = ActRoutes.MARKETING_PROMO_SCREEN;
    // The stock's id travels as securityId: Tesla gives 'TSLA:US', with the promo's route name as
    // sourceScreen. The activation test checks both params.
    navigation.replace(ActRoutes.STOCK_DETAILS, { securityId, sourceScreen });
  };
  return (
    <View testID={testIds.STOCK_CONTAINER} style={styles.section}>
      <ZUITextView role="heading" variant="Sub3-Semi" testID={testIds.STOCK_CAPTION}>
        {strings.caption}
      </ZUITextView>
      <View style={styles.stocks}>
        {stocks.map((stock) => (
          <SecurityCard
            key={stock.stockId}
            {...stock}
            testID={testIds.SECURITY_CARD}
            onPress={handleStockCardPress}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * The row may wrap, so the chip moves to a line below when the description leaves it no room. The
 * chip is a plain View and can't be pressed, whatever its test id says.
 */
function ZeroFeesCard({ strings }: { strings: Strings['zero_fees_card'] }) {
  const styles = useStyles();
  const split = useSplit();
  return (
    <View testID={testIds.ZERO_FEES_CARD_CONTAINER} style={[styles.card, styles.lines]}>
      <ZUITextView
        variant="Sub3-Semi"
        testID={testIds.ZERO_FEES_CARD_DESCRIPTION}
        style={split.start}
      >
        {strings.description_text}
      </ZUITextView>
      <View testID={testIds.ZERO_FEES_CARD_CHIP_BUTTON} style={styles.chip}>
        <ZUITextView variant="Caption1-Semi" color="GR02">
          {strings.zero_fees_text}
        </ZUITextView>
      </View>
    </View>
  );
}

interface StartInvestingCardProps {
  strings: Strings['first_time_investing_card'];
  onPress: () => void;
}

/**
 * The whole card is one button, and the caret is only a sign of that. The label is passed as
 * undefined, so the card sets no wording of its own beyond the texts inside.
 */
function StartInvestingCard({ strings, onPress }: StartInvestingCardProps) {
  const styles = useStyles();
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      testID={testIds.START_INVESTING_CARD_CONTAINER}
      style={styles.card}
      onPress={onPress}
    >
      <ZUIIcon source={Lightbulb} size={24} color="G02" />
      <View style={styles.texts}>
        <ZUITextView upperCase variant="Label3-Wide" testID={testIds.START_INVESTING_CARD_CAPTION}>
          {strings.caption}
        </ZUITextView>
        <ZUITextView
          variant="Caption1-Reg"
          color="B03"
          testID={testIds.START_INVESTING_CARD_DESCRIPTION}
        >
          {strings.description_text}
        </ZUITextView>
      </View>
      <ZUIIcon source={CaretRight} size={16} color="B03" />
    </AnimatedRipple>
  );
}

interface BottomSectionProps {
  strings: Strings['bottom_section'];
  onDiscoverMore: () => void;
}

function BottomSection({ strings, onDiscoverMore }: BottomSectionProps) {
  const styles = useStyles();
  // MarketingPromoScreen asks its wrapper for the top, left and right edges only, so the bottom
  // inset has to be added here. An inset of 34 gives a margin of 34 outside the usual padding, and
  // an inset of 0 adds nothing.
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      testID={testIds.BOTTOM_SECTION_CONTAINER}
      style={[styles.bottom, { marginBottom: bottom }]}
    >
      <ZUITextView color="B03" testID={testIds.BOTTOM_SECTION_DESCRIPTION} style={styles.centred}>
        {strings.description_text}
      </ZUITextView>
      <ZUIButton
        variant="outlined"
        icon={Compass}
        testID={testIds.BOTTOM_SECTION_CTA}
        onPress={onDiscoverMore}
      >
        {strings.discover_more_cta}
      </ZUIButton>
    </View>
  );
}

/**
 * One sheet for all the parts above, so a change to texts, used by the header and the investing
 * card, or to card, used by both cards, shows in two places. The theme's card is spread first, so
 * the keys after it win.
 */
const useStyles = makeStyles(({ card, colors, radius, spacing }) => ({
  page: { flex: 1 },
  header: { flexDirection: 'row', gap: spacing.s3, padding: spacing.s4 },
  texts: { flex: 1, gap: 2 },
  content: { gap: spacing.s4, padding: spacing.s4 },
  section: { gap: spacing.s3, marginBottom: spacing.s2 },
  stocks: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: spacing.s4,
  },
  card: {
    ...card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    padding: spacing.s4,
  },
  lines: { flexWrap: 'wrap' },
  chip: {
    paddingHorizontal: spacing.s3,
    paddingVertical: spacing.s1,
    borderRadius: radius.max,
    backgroundColor: colors.GR01,
  },
  bottom: { gap: spacing.s3, padding: spacing.s4 },
  centred: { textAlign: 'center' },
}));
