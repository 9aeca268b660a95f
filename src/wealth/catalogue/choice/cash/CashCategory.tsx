import { LinearGradient } from 'expo-linear-gradient';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';
import { SelectPortfolioCardReskin } from '@/wealth/catalogue/select-portfolio/card/SelectPortfolioCardReskin';
import type { CatalogueEntry, Category, PortfolioContent } from '@/wealth/catalogue/store/records';

import { testIds } from './testIds';

/** Flag, text and identifier, in the order in which they are shown. */
const TAGS = [
  ['free', 'free_text', testIds.TAG_FREE],
  ['popular', 'popular_text', testIds.TAG_POPULAR],
  ['advanced', 'advance_text', testIds.TAG_ADVANCED],
  ['new', 'new_text', testIds.TAG_NEW],
  ['recentlyAdjusted', 'recently_adjusted_text', testIds.TAG_ADJUSTED],
  ['reconstructed', 'reconstructed_text', testIds.TAG_FREE],
] as const;

interface CashCategoryProps {
  category: Category;
  content: PortfolioContent;
  onBrowse: (entry: CatalogueEntry) => void;
  onConfirm: (entry: CatalogueEntry) => void;
}

/** One kind of cash portfolios under its name. */
export function CashCategory({ category, content, onBrowse, onConfirm }: CashCategoryProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  const { portfolios_tab, select_portfolio_card } = useTranslations();
  const { title, description, tag, portfolios = [] } = category;

  const showTags = () =>
    TAGS.filter(([flag]) => tag?.[flag]).map(([flag, text, testID]) => (
      <ZUITextView key={flag} upperCase variant="Label4-Wide" color="G02" testID={testID}>
        {portfolios_tab[text]}
      </ZUITextView>
    ));
  return (
    <View>
      <ZUIDivider />
      <View testID={testIds.CATEGORY_CONTAINER} style={styles.header}>
        <View style={styles.title}>
          <ZUITextView role="heading" variant="Hline2-Wide" testID={testIds.CATEGORY_HEADING}>
            {title}
          </ZUITextView>
          {showTags()}
        </View>
        <ZUITextView variant="Body2-Reg" color="B02" testID={testIds.CATEGORY_DESC}>
          {description}
        </ZUITextView>
      </View>
      <View style={styles.cards}>
        <LinearGradient colors={[colors.B06, colors.G01]} style={styles.shade} />
        {portfolios.map((entry, index) => (
          <Fragment key={entry.portfolioType}>
            {index > 0 && <ZUIDivider />}
            <SelectPortfolioCardReskin
              data={entry}
              category={category.category}
              riskDesc={content.riskRatingData}
              riskRatingDescription={content.riskRatingDescriptions}
              submitCtaText={select_portfolio_card.invest_cta}
              onBrowse={() => onBrowse(entry)}
              onConfirmPortfolio={() => onConfirm(entry)}
            />
          </Fragment>
        ))}
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  header: { gap: spacing.s2, padding: spacing.s4 },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.s2 },
  cards: { gap: spacing.s3, padding: spacing.s4, paddingBottom: spacing.s6 },
  shade: { ...StyleSheet.absoluteFill, bottom: undefined, height: 96 },
}));
