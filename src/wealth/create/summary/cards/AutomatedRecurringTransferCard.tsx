/*
 * Presents regular transfers into a cash portfolio with a few lines of text, a link to an article
 * and a drawing. The same Content appears in two settings: framed as a card within a summary, or
 * bare on a landing page. The outer component only picks the setting and provides the theme.
 * Content then reads its colours from that theme, which is why the two are separate components.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { createDrawing } from '@/assets/vectors/createDrawing';
import { PORTFOLIO_LEARN_MORE_LINKS } from '@/constants/links';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZelBadge } from '@/ui/surfaces/ZelBadge';
import { AppText } from '@/ui/text/AppText';
import { getColor } from '@/ui/theme/appTheme';
import { darkTheme, lightTheme, makeStyles, ThemeProvider, useTheme } from '@/ui/theme/useTheme';

import { CardContainer } from './CardContainer';

interface AutomatedRecurringTransferCardProps {
  /**
   * Left out, it counts as false, so both branches below pass on a definite value.
   */
  isThemeDark?: boolean;
  /** On a landing page: no frame and no title. */
  isOverviewScreen?: boolean;
}

/** A calendar, and piles of coins that grow month by month. */
const RecurringDrawing = createDrawing(
  [138, 46, 13],
  [
    ['M48 66h54a5 5 0 0 1 5 5v54a5 5 0 0 1-5 5H48a5 5 0 0 1-5-5V71a5 5 0 0 1 5-5z', 'W02'],
    ['M48 66h54a5 5 0 0 1 5 5v11H43V71a5 5 0 0 1 5-5z', 'B07'],
    ['M58 60v11M92 60v11', 'B01', 4],
    ['M63 104a12 12 0 0 1 22-5m1-7v8h-8M87 108a12 12 0 0 1-22 5m-1 7v-8h8', 'B07', 3],
    ['M116 128h9m-9-7h9M134 128h9m-9-7h9m-9-7h9m-9-7h9', 'B07', 5],
    ['M152 128h9m-9-7h9m-9-7h9m-9-7h9m-9-7h9m-9-7h9', 'B01', 5],
  ],
);

/** Tells what regular transfers into a cash portfolio are good for. */
export function AutomatedRecurringTransferCard({
  isThemeDark = false,
  isOverviewScreen = false,
}: AutomatedRecurringTransferCardProps) {
  // These styles are made under the surrounding theme, before the one chosen below applies. That
  // does no harm, since the two used here take only spacing from the theme, and the background is
  // looked up by name.
  const styles = useStyles();
  if (isOverviewScreen) {
    // The section is pale in both of the phone's themes.
    return (
      <ThemeProvider theme={isThemeDark ? darkTheme : lightTheme}>
        <View style={[styles.card, styles.overview]}>
          <Content isOverviewScreen />
        </View>
      </ThemeProvider>
    );
  }
  // CardContainer sets the theme scope itself, so this branch needs no provider of its own.
  return (
    <CardContainer isThemeDark={isThemeDark} style={styles.card}>
      <Content isOverviewScreen={false} />
    </CardContainer>
  );
}

/**
 * Must be rendered below the provider or the card. Were this markup written directly into the
 * component above, useTheme would return the surrounding theme and the text could end up in the
 * wrong colours for its background.
 */
function Content({ isOverviewScreen }: { isOverviewScreen: boolean }) {
  const styles = useStyles();
  const { colors } = useTheme();
  const navigation = useAppNavigation();
  const { general, automated_recurring_transfer_card: texts } = useTranslations();
  // Opens the article in the app's own web view screen, under a fixed header title.
  const learnMore = () =>
    navigation.navigate(Routes.WEBVIEW, {
      webViewUrl: PORTFOLIO_LEARN_MORE_LINKS.PLOVA.AUTOMATED_TRANSFER,
      header: { title: 'PLOVA PORTFOLIO' },
      isBlogUrl: true,
    });
  // One element can serve four tags, because a React element is only a description and may be used
  // in several places.
  const heading = <AppText variant="headline3" color={colors.B01} />;
  // On a landing page the title row with its badge is left out, and the last line of the text is
  // set in the larger body style. The component names must match the tags in the translated text.
  // The drawing takes the full width at a fixed height.
  return (
    <>
      {!isOverviewScreen && (
        <View style={styles.titleRow}>
          <AppText role="heading" variant="subtitle2" color={colors.B01}>
            {texts.automated_recurring_text}
          </AppText>
          <ZelBadge text={general.new_cta} tone="secondary" />
        </View>
      )}
      {/* The text is nothing but tags, and each is a line. */}
      <View>
        <Interpolate
          str={texts.description_text}
          components={{
            startComponent: <AppText variant="caption1" color={colors.B03} />,
            adoptingTextComponent: heading,
            dollarCostTextComponent: heading,
            approachTextComponent: heading,
            investmentsTextComponent: heading,
            customizeTextComponent: (
              <AppText
                variant={isOverviewScreen ? 'body2' : 'caption1'}
                color={colors.B03}
                style={styles.customize}
              />
            ),
          }}
        />
      </View>
      <AnimatedRipple
        role="link"
        aria-label={general.learn_more_cta}
        onPress={learnMore}
        style={styles.link}
      >
        <AppText variant="button2" color={colors.B07} underlined>
          {general.learn_more_cta}
        </AppText>
      </AnimatedRipple>
      <RecurringDrawing width="100%" height={190} />
    </>
  );
}

/**
 * The bottom padding in overview wins over the general padding in card, because React Native
 * prefers the more specific property. The title row may wrap, so the badge moves to a second line
 * when the title is long.
 */
const useStyles = makeStyles(({ spacing }) => ({
  card: { gap: spacing.s3, padding: spacing.s4 },
  overview: { paddingBottom: 33, backgroundColor: getColor('BT.1') },
  titleRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.s2 },
  customize: { marginTop: spacing.s2 },
  link: { alignSelf: 'flex-start' },
}));
