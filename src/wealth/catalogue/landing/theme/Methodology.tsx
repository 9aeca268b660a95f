/*
 * Shows how a portfolio is put together: an optional title, a bullet list and, behind a feature
 * toggle, a note with a link. The link's address depends on the portfolio and, for some, on the
 * customer's country and language. It opens in the app's web view.
 */
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { PORTFOLIO_LEARN_MORE_LINKS } from '@/constants/links';
import { PORTFOLIO_TYPES, type PortfolioType } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { useLocale, useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import { AppText } from '@/ui/text/AppText';
import { BulletList } from '@/ui/text/BulletList';
import { getColor, spacing } from '@/ui/theme/appTheme';

import { themeArticle } from './themeArticle';

/**
 * Both parts of the methodology may be missing: no title leaves out the heading, and no labels
 * count as an empty list.
 */
interface MethodologyProps {
  methodology: { title?: string; labels?: readonly string[] };
  portfolioType: PortfolioType;
}

/** How a theme portfolio is built, on navy. */
export function Methodology({
  methodology: { title, labels = [] },
  portfolioType,
}: MethodologyProps) {
  const { navigate } = useAppNavigation();
  const { appCountry, appLanguage } = useLocale();
  const { isEnabled } = useFeatureToggle();
  const { note_label } = useTranslations().portfolioData.themePage.methodology;
  // Looks up the address at the press, not during the render. Cash has no article here, so it
  // leaves before the lookup.
  const learnMore = () => {
    if (portfolioType === PORTFOLIO_TYPES.CASH) return;
    const entry = PORTFOLIO_LEARN_MORE_LINKS[portfolioType];
    // An entry is either one address for everyone or a table, read by country first and then by
    // language.
    const url = typeof entry === 'object' ? entry[appCountry][appLanguage] : entry;
    // Where the lookup gives no address, the press does nothing. themeArticle turns the address
    // into the web view's params.
    if (url) navigate(Routes.WEBVIEW, themeArticle(url));
  };
  // Made without text of its own: Interpolate places it in the translated note under the name
  // learnMoreComponent, so each language decides where the link stands in the sentence.
  const link = <AppText role="link" variant="body2" color="BT.99" underlined onPress={learnMore} />;
  return (
    <View style={styles.block}>
      {title && (
        <AppText role="heading" variant="headline3" color="N.1" centered>
          {title}
        </AppText>
      )}
      <BulletList
        variant="Sub2-Semi"
        lines={labels}
        markColor={getColor('N.1')}
        textStyle={{ color: getColor('BT.2') }}
        style={styles.list}
      />
      {isEnabled('showMethodologyLearnMoreCta') && (
        <AppText variant="body2" color="BT.1" centered>
          <Interpolate str={note_label} components={{ learnMoreComponent: link }} />
        </AppText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.xxxxl,
    backgroundColor: getColor('B.7'),
  },
  list: {
    gap: spacing.m,
    marginTop: spacing.l,
    marginBottom: spacing.xxxl,
    paddingHorizontal: spacing.s,
  },
});
