import { useState } from 'react';
import { FlatList, View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { CustomPagination } from '@/ui/controls/CustomPagination';
import { useFrame } from '@/ui/theme/device';
import { makeStyles } from '@/ui/theme/useTheme';
import { snapPoint, snapping } from '@/ui/wrappers/snapping';
import { SelectPortfolioCardReskin } from '@/wealth/catalogue/select-portfolio/card/SelectPortfolioCardReskin';
import type { CatalogueEntry, Category, PortfolioContent } from '@/wealth/catalogue/store/records';

import { PORTFOLIO_CARD_CAROUSEL } from './testIds';

const GAP = 12;
const MARGIN = 16;
/** How much of the next card looks in */
const PEEK = 24;

export interface CardCarouselProps {
  data: Category;
  portfolioContentData: PortfolioContent;
  onBrowse: (portfolio: CatalogueEntry) => void;
  onConfirm: (portfolio: CatalogueEntry) => void;
}

/** The portfolios of one goal, side by side. */
export function PortfolioCardCarousel({
  data: { key, portfolios = [] },
  portfolioContentData,
  onBrowse,
  onConfirm,
}: CardCarouselProps) {
  const { width: frame } = useFrame();
  const styles = useStyles();
  const { invest_cta } = useTranslations().select_portfolio_card;
  const [shown, setShown] = useState(0);
  const width = frame - 2 * MARGIN - (portfolios.length > 1 ? PEEK : 0);
  return (
    <View testID={PORTFOLIO_CARD_CAROUSEL.CONTAINER}>
      <FlatList
        horizontal
        data={portfolios}
        keyExtractor={({ portfolioType }) => portfolioType}
        showsHorizontalScrollIndicator={false}
        snapToInterval={width + GAP}
        decelerationRate="fast"
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) =>
          setShown(Math.round(nativeEvent.contentOffset.x / (width + GAP)))
        }
        style={[styles.list, snapping(MARGIN)]}
        contentContainerStyle={styles.content}
        renderItem={({ item }) => (
          <View style={[{ width }, snapPoint]}>
            <SelectPortfolioCardReskin
              data={item}
              category={key}
              riskDesc={portfolioContentData.riskRatingData}
              riskRatingDescription={portfolioContentData.riskRatingDescriptions}
              submitCtaText={invest_cta}
              onBrowse={() => onBrowse(item)}
              onConfirmPortfolio={() => onConfirm(item)}
            />
          </View>
        )}
      />
      <View testID={PORTFOLIO_CARD_CAROUSEL.PAGINATION_CONTAINER}>
        <CustomPagination
          activeDotIndex={shown}
          dotsLength={portfolios.length}
          containerStyle={styles.dots}
        />
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  list: { flexGrow: 0 },
  content: { gap: GAP, paddingHorizontal: MARGIN },
  dots: { height: 10, marginTop: spacing.s3, paddingVertical: 0 },
}));
