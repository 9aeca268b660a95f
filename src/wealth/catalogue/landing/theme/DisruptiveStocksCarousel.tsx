/*
 * Draws a heading and a column of cards from the SUB_THEMES table, with a coloured title band over
 * a picture on each. The table gives the order, the pictures and the translation keys, so a new
 * part is added there together with its text.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { AppText } from '@/ui/text/AppText';
import { getColor, radius, spacing } from '@/ui/theme/appTheme';

import { SUB_THEMES } from './subThemes';

/**
 * Shared by the box and the picture in it, so that their heights stay equal. The picture takes 86%
 * of the width: 258 of the full 300.
 */
const BODY = { width: 300, height: 100 };

/** What Hong Kong's technology theme is made of: a card for each of its parts. */
export function DisruptiveTechStocks() {
  const { landingPages, portfolioData } = useTranslations();
  return (
    <View style={styles.block}>
      <AppText variant="body2" color="N.14" centered style={styles.heading}>
        {landingPages.theme.sub_themes_text}
      </AppText>
      <View style={styles.cards}>
        {SUB_THEMES.map(({ caption, picture }) => (
          <Stocks key={caption} title={portfolioData.themePage[caption]} stocksImg={picture} />
        ))}
      </View>
    </View>
  );
}

interface StocksProps {
  title: string;
  /**
   * Derived from the table, so the type follows when its pictures change.
   */
  stocksImg: (typeof SUB_THEMES)[number]['picture'];
}

/**
 * The picture is a component, not an image source. It is renamed with a capital because JSX takes
 * a lowercase tag for a built-in element.
 */
function Stocks({ title, stocksImg: Picture }: StocksProps) {
  return (
    <View style={styles.card}>
      <AppText variant="subtitle2" color="B.4" centered style={styles.band}>
        {title}
      </AppText>
      <View style={styles.body}>
        <Picture width="86%" height={BODY.height} />
      </View>
    </View>
  );
}

/**
 * The card clips its content, or the band's square corners would show over the rounded border. The
 * maximum widths let the card and its body shrink on a screen narrower than 300 plus the padding.
 */
const styles = StyleSheet.create({
  block: { gap: spacing.l, paddingBottom: spacing.xxxxl },
  heading: { paddingHorizontal: spacing.xl },
  cards: { alignItems: 'center', gap: spacing.l, paddingHorizontal: spacing.l },
  card: {
    maxWidth: '100%',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: getColor('BT.1'),
    borderRadius: radius.m,
    backgroundColor: getColor('N.1'),
  },
  band: {
    paddingHorizontal: spacing.s,
    paddingVertical: spacing.m,
    backgroundColor: getColor('BT.1'),
  },
  body: { ...BODY, maxWidth: '100%', alignItems: 'center' },
});
