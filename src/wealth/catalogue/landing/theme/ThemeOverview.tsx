/*
 * Lays out one theme from top to bottom: hero with risk rating, text, pointers, composition,
 * folded sections and disclaimer. The theme is looked up by type in the region's table, and
 * `getComponentConfig` supplies the heading, the pointers' look and the composition component to
 * match. No state is kept here; the parts receive the type or the theme found.
 */
import { StyleSheet, View } from 'react-native';

import { useLocale, useTranslations } from '@/localisation/context';
import { getColor, spacing } from '@/ui/theme/appTheme';
import { Hero } from '@/wealth/catalogue/landing/blocks/Hero';
import { Pointers } from '@/wealth/catalogue/landing/blocks/Pointers';
import { Disclaimer } from '@/wealth/catalogue/landing/Disclaimer';
import type { OverviewPageProps } from '@/wealth/catalogue/landing/frame/OverviewPageProps';
import { SectionHeading } from '@/wealth/catalogue/landing/SectionHeading';

import { getComponentConfig } from './getComponentConfig';
import { THEME_PORTFOLIO_DATA } from './themePortfolioData';
import { ThemeRisk } from './ThemeRisk';
import { ThemeSections } from './ThemeSections';
import { ThemeTextCard } from './ThemeTextCard';

/**
 * `onLayoutHero` is optional, so the overview can also be used where nobody needs the hero's
 * measurements.
 */
type ThemeOverviewProps = Pick<OverviewPageProps, 'portfolioType' | 'insideDashboard'> &
  Partial<Pick<OverviewPageProps, 'onLayoutHero'>>;

/** Presents one theme. Nothing for a type that isn't a theme of the region. */
export function ThemeOverview({
  portfolioType,
  insideDashboard,
  onLayoutHero,
}: ThemeOverviewProps) {
  const texts = useTranslations();
  const { PORTFOLIOS } = useLocale().countryConstants;
  const theme = THEME_PORTFOLIO_DATA(texts, PORTFOLIOS).find(({ type }) => type === portfolioType);
  // Has to stay below the hooks: a hook after this return would be skipped for an unknown type,
  // and React needs the same hooks on each render.
  if (!theme) return null;

  const config = getComponentConfig(portfolioType, texts);
  // The key on ThemeTextCard remounts it for another theme, which folds its text again.
  // ThemeSections has no key, so its open sections carry over for as long as the overview stays
  // mounted.
  return (
    <>
      <View onLayout={onLayoutHero}>
        <Hero
          portfolioType={portfolioType}
          backgroundImage={theme.scene}
          title={theme.title}
          description={theme.description}
          bottomContainerCustom={styles.heroTexts}
        >
          <ThemeRisk portfolioType={portfolioType} />
        </Hero>
      </View>
      <ThemeTextCard key={portfolioType} portfolioType={portfolioType} />
      <View style={styles.ruleGround}>
        <View style={styles.rule} />
      </View>
      <Pointers portfolioType={portfolioType} {...config.pointerProps} />
      <View style={styles.composition}>
        <SectionHeading>{config.title}</SectionHeading>
        <config.compositionComponent portfolioType={portfolioType} />
      </View>
      <ThemeSections theme={theme} insideDashboard={insideDashboard} />
      <Disclaimer>{texts.landingPages.theme.disclaimer_text}</Disclaimer>
    </>
  );
}

/**
 * `ruleGround` has the N.1 background of the text card above it, so the thin inset line shows no
 * other colour at its ends.
 */
const styles = StyleSheet.create({
  heroTexts: { marginTop: -spacing.xxl },
  ruleGround: { backgroundColor: getColor('N.1') },
  rule: { height: 1, marginHorizontal: spacing.l, backgroundColor: getColor('N.4') },
  composition: { backgroundColor: getColor('N.2') },
});
