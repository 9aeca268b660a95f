import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { setInert } from '@/ui/hooks/setInert';
import { ZelBadge } from '@/ui/surfaces/ZelBadge';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';
import { SelectPortfolioCardReskin } from '@/wealth/catalogue/select-portfolio/card/SelectPortfolioCardReskin';
import { AIPortfolioNudge } from '@/wealth/catalogue/select-portfolio/categories/AIPortfolioNudge';
import { CategoryDesclaimer } from '@/wealth/catalogue/select-portfolio/CategoryDesclaimer';
import type {
  AdvisoryDisclaimer,
  CatalogueEntry,
  RiskRatingData,
  SubCategory,
} from '@/wealth/catalogue/store/records';

import { SubCategoryHeaderReskin } from './SubCategoryHeaderReskin';
import { bodyTestIds as testIds } from './testIds';

interface AccordionPortfoliosProps {
  portfolios?: CatalogueEntry[];
  subCategories?: SubCategory[];
  category: string;
  /** Its portfolios are mixes of the customer's own */
  isCustom: boolean;
  isNewCategoryEnabled: boolean;
  advisoryDisclaimerDetails?: AdvisoryDisclaimer;
  riskDesc?: RiskRatingData;
  riskRatingDescription?: Record<string, string>;
  select_cta: string;
  showBrowse?: boolean;
  /** The customer can't choose them yet */
  showCategoryNudge?: boolean;
  onBrowse: (portfolio: CatalogueEntry) => void;
  onConfirm: (portfolio: CatalogueEntry) => void;
}

const NONE: never[] = [];

/** The portfolios of a category, those of a group under its name. */
export function AccordionPortfolios({
  portfolios = NONE,
  subCategories = NONE,
  category,
  isCustom,
  isNewCategoryEnabled,
  advisoryDisclaimerDetails,
  riskDesc,
  riskRatingDescription,
  select_cta,
  showBrowse = true,
  showCategoryNudge = false,
  onBrowse,
  onConfirm,
}: AccordionPortfoliosProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  const { own_choice_text } = useTranslations().select_portfolio_card;
  const groupOf = ({ parentGroupKey }: CatalogueEntry) =>
    subCategories.find(({ key }) => key === parentGroupKey);

  const cardsOf = (group?: SubCategory) =>
    portfolios
      .filter((portfolio) => groupOf(portfolio) === group)
      .map((portfolio) => (
        <View
          key={portfolio.portfolioType}
          style={[styles.card, isNewCategoryEnabled && !group && styles.newCard]}
        >
          <SelectPortfolioCardReskin
            data={portfolio}
            category={category}
            riskDesc={riskDesc}
            riskRatingDescription={riskRatingDescription}
            submitCtaText={select_cta}
            showBrowse={showBrowse}
            isNewCardVariant={isNewCategoryEnabled}
            onBrowse={() => onBrowse(portfolio)}
            onConfirmPortfolio={() => onConfirm(portfolio)}
          />
        </View>
      ));

  return (
    <View
      testID={subCategories.length > 0 ? testIds.SUB_CONTAINER : testIds.CONTAINER}
      style={[styles.scene, showCategoryNudge && styles.nudged]}
    >
      <LinearGradient
        colors={[colors.B06, colors.G01]}
        pointerEvents="none"
        style={styles.gradient}
      />
      <View style={[styles.header, isNewCategoryEnabled && styles.newHeader]}>
        <CategoryDesclaimer advisoryDisclaimerDetails={advisoryDisclaimerDetails} />
      </View>
      {isCustom && (
        <ZelBadge
          text={own_choice_text}
          style={[styles.nonDiscPill, isNewCategoryEnabled && styles.newPill]}
        />
      )}
      <View
        // What lies under the veil can't be reached, in a browser not by key either.
        aria-hidden={showCategoryNudge}
        pointerEvents={showCategoryNudge ? 'none' : 'auto'}
        ref={(view) => setInert(view, showCategoryNudge)}
        style={[styles.portfolios, isNewCategoryEnabled && styles.newPortfolios]}
      >
        {cardsOf()}
        {subCategories.map((group) => (
          <View key={group.key}>
            <View style={styles.groupText}>
              <SubCategoryHeaderReskin data={group} style={styles.groupHeader} />
              {Boolean(group.description) && (
                <ZUITextView variant="Caption1-Reg" color="B03" style={styles.groupHeader}>
                  {group.description}
                </ZUITextView>
              )}
            </View>
            {cardsOf(group)}
          </View>
        ))}
      </View>
      {showCategoryNudge && <AIPortfolioNudge />}
      <View style={styles.divider} />
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  scene: { minHeight: 1, paddingTop: spacing.s2 },
  /** The veil's card needs the room. */
  nudged: { minHeight: 320 },
  gradient: { ...StyleSheet.absoluteFill, bottom: undefined, height: 96 },
  header: { marginHorizontal: spacing.s6 },
  newHeader: { marginHorizontal: spacing.s4, marginTop: spacing.s2 },
  nonDiscPill: { marginTop: spacing.s4, marginLeft: spacing.s6, marginBottom: -spacing.s2 },
  newPill: { marginTop: spacing.s2, marginLeft: spacing.s4, marginBottom: spacing.s3 },
  portfolios: { paddingTop: spacing.s8 },
  newPortfolios: { paddingTop: 0 },
  card: { marginHorizontal: spacing.s6, marginBottom: spacing.s4 },
  newCard: { marginHorizontal: spacing.s4, marginBottom: spacing.s3 },
  groupText: { marginVertical: spacing.s4 },
  groupHeader: { marginHorizontal: spacing.s6 },
  divider: { height: 1, marginTop: spacing.s1, backgroundColor: colors.materialOutlineVariant },
}));
