/*
 * Shows a theme's introduction, with a link that gives way to the longer text when pressed.
 * Unfolding goes one way, as nothing here sets `isExpanded` back to false; a folded start for
 * another theme relies on the key that ThemeOverview gives this card.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PORTFOLIO_TYPES, type PortfolioType } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { AppText } from '@/ui/text/AppText';
import { getColor, spacing } from '@/ui/theme/appTheme';

import { SUB_THEMES } from './subThemes';

/** What a theme is about. Where there is more to say, a link shows it. */
export function ThemeTextCard({ portfolioType }: { portfolioType: PortfolioType }) {
  const { themePage } = useTranslations().portfolioData;
  const [isExpanded, setExpanded] = useState(false);
  const description = themePage.theme_description[portfolioType];
  if (!description) return null;

  // Hong Kong's technology theme lists its fields here, one per line in the order of SUB_THEMES,
  // beginning with "• Blockchain" and "• Robotics and AI". Its `second_section` must still be
  // filled in, because the condition below tests that and not `more`; without it neither link nor
  // list would appear.
  const more =
    portfolioType === PORTFOLIO_TYPES.THEME_DISRUPTIVE_TECHNOLOGY_HK
      ? SUB_THEMES.map(({ caption }) => `• ${themePage[caption]}`).join('\n')
      : description.second_section;
  return (
    <View style={styles.block}>
      <AppText variant="subtitle1" color="B.4" centered>
        {description.first_section}
      </AppText>
      {description.second_section &&
        (isExpanded ? (
          <AppText variant="subtitle1" type="medium" color="B.4" centered>
            {more}
          </AppText>
        ) : (
          <AnimatedRipple
            role="button"
            aria-label={undefined}
            onPress={() => setExpanded(true)}
            style={styles.link}
          >
            <AppText variant="button1" color="BT.6" underlined>
              {themePage.theme_description.expand_cta}
            </AppText>
          </AnimatedRipple>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    gap: spacing.xxl,
    paddingHorizontal: spacing.xxxxl,
    paddingVertical: 64,
    backgroundColor: getColor('N.1'),
  },
  link: { alignSelf: 'center' },
});
