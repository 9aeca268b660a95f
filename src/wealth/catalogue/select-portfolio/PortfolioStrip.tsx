import { FlatList, type StyleProp, type ViewStyle } from 'react-native';

import { MetaFlags } from '@/constants/flags';
import { useAppSelector } from '@/store/hooks';
import { selectAccountConfigFeature } from '@/store/user/selectors';
import { selectWpCarouselItems } from '@/wealth/catalogue/store/selectors';

import { CarouselItemWP, type CarouselItemWPProps } from './carousel/CarouselItemWP';

interface PortfolioStripProps extends Omit<CarouselItemWPProps, 'data'> {
  style?: StyleProp<ViewStyle>;
}

const MARGIN = 16;
/** What a card leaves free on its left. */
const GAP = 20;

/** Pictures above the catalogue. */
export function PortfolioStrip({ style, ...handlers }: PortfolioStripProps) {
  const items = useAppSelector(selectWpCarouselItems);
  const isShown = useAppSelector((state) =>
    selectAccountConfigFeature(state, MetaFlags.SHOW_PORTFOLIO_CAROUSELS),
  );
  if (!isShown || items.length === 0) return null;
  return (
    <FlatList
      horizontal
      data={items}
      keyExtractor={({ id }) => id}
      showsHorizontalScrollIndicator={false}
      style={[{ flexGrow: 0 }, style]}
      contentContainerStyle={{ marginLeft: MARGIN - GAP, paddingRight: MARGIN }}
      renderItem={({ item }) => <CarouselItemWP data={item} {...handlers} />}
    />
  );
}
