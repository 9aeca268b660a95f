import { StyleSheet, View } from 'react-native';

import { INCOME_PORTFOLIO_TYPES_HK } from '@/constants/portfolios';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { AppText } from '@/ui/text/AppText';
import { spacing } from '@/ui/theme/appTheme';
import { bodyTestIds as testIds } from '@/wealth/catalogue/select-portfolio/accordion/testIds';
import { ic_light_bulb } from '@/wealth/catalogue/select-portfolio/card/ic_light_bulb';
import { CategoryDesclaimer } from '@/wealth/catalogue/select-portfolio/CategoryDesclaimer';
import type {
  AdvisoryDisclaimer,
  CatalogueEntry,
  SubCategory,
} from '@/wealth/catalogue/store/records';

import { SelectPortfolioCardNew } from './SelectPortfolioCardNew';
import { bodyColors, type ScreenTheme } from './themes';

interface AccordionPortfoliosProps {
  portfolios?: CatalogueEntry[];
  subCategories?: SubCategory[];
  category: string;
  /** Its portfolios are mixes of the customer's own, whose returns and risk nobody knows */
  isCustom: boolean;
  screenTheme: ScreenTheme;
  riskRatingDescription?: Record<string, string>;
  select_cta: string;
  advisoryDisclaimerDetails?: AdvisoryDisclaimer;
  showBrowse?: boolean;
  onBrowse?: (portfolio: CatalogueEntry) => void;
  onConfirm?: (portfolio: CatalogueEntry) => void;
}

const NONE: never[] = [];
const doNothing = () => {};

/** The portfolios of a category in Hong Kong. With groups, only those that belong to one. */
export function AccordionPortfolios({
  portfolios = NONE,
  subCategories = NONE,
  category,
  isCustom,
  screenTheme,
  riskRatingDescription,
  select_cta,
  advisoryDisclaimerDetails,
  showBrowse = true,
  onBrowse = doNothing,
  onConfirm = doNothing,
}: AccordionPortfoliosProps) {
  const colors = bodyColors[screenTheme];
  const isGrouped = subCategories.length > 0;
  const cardOf = (portfolio: CatalogueEntry) => (
    <SelectPortfolioCardNew
      category={category}
      data={portfolio}
      riskRatingDescription={riskRatingDescription}
      screenTheme={screenTheme}
      showBrowse={showBrowse}
      showPastReturnPercent={!isCustom}
      showRiskTooltip={!isCustom}
      submitCtaText={select_cta}
      onBrowse={() => onBrowse(portfolio)}
      onConfirmPortfolio={() => onConfirm(portfolio)}
    />
  );
  return (
    <View
      testID={isGrouped ? testIds.SUB_CONTAINER : testIds.CONTAINER}
      style={[styles.scene, { backgroundColor: colors.scene }]}
    >
      <CategoryDesclaimer
        advisoryDisclaimerDetails={advisoryDisclaimerDetails}
        screenTheme={screenTheme}
      />
      {subCategories.map(({ key, title, description }) => (
        <View key={key}>
          <View style={styles.group}>
            <AppText role="heading" variant="subtitle2" color={colors.groupTitle}>
              {title}
            </AppText>
            <AppText variant="caption1" color={colors.groupText}>
              {description}
            </AppText>
          </View>
          {portfolios
            .filter(({ parentGroupKey }) => parentGroupKey === key)
            .map((portfolio) => (
              <View key={portfolio.portfolioType} style={styles.card}>
                {cardOf(portfolio)}
              </View>
            ))}
        </View>
      ))}
      {!isGrouped &&
        portfolios.map((portfolio) => {
          const isIncome = INCOME_PORTFOLIO_TYPES_HK.some(
            (type) => type === portfolio.portfolioType,
          );
          return (
            <View
              key={portfolio.portfolioType}
              style={[
                styles.card,
                isIncome && [styles.highlight, { backgroundColor: colors.highlight }],
              ]}
            >
              {cardOf(portfolio)}
              {isIncome && (
                <View style={styles.nudge}>
                  <ZUIIcon source={ic_light_bulb} size={16} color="#F0F2FE" />
                  <AppText variant="caption2" color="BT.1" style={styles.nudgeText}>
                    {portfolio.nudgeText}
                  </AppText>
                </View>
              )}
            </View>
          );
        })}
    </View>
  );
}

const styles = StyleSheet.create({
  scene: { paddingHorizontal: spacing.l, paddingTop: spacing.xxl },
  group: { marginBottom: spacing.l },
  card: { marginBottom: spacing.xl },
  highlight: { padding: 4, borderRadius: 10 },
  nudge: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.xs,
    paddingVertical: spacing.xxs,
  },
  nudgeText: { marginHorizontal: spacing.xs, lineHeight: 16 },
});
