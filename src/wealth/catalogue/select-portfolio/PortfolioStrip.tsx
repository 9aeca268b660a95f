import { FlatList, type StyleProp, type ViewStyle } from 'react-native';

import { MetaFlags } from '@/constants/flags';
import { useAppSelector } from '@/store/hooks';
import { selectAccountConfigFeature } from '@/store/user/selectors';
import { selectWpCarouselItems } from '@/wealth/catalogue/store/selectors';

import { CarouselItemWP } from './carousel/CarouselItemWP';

interface PortfolioStripProps {
  setParams: (params: Partial<Record<string, string>>) => void;
  style?: StyleProp<ViewStyle>;
}

const END = 20;

/** Pictures above the catalogue. */
export function PortfolioStrip({ setParams, style }: PortfolioStripProps) {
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
      contentContainerStyle={{ paddingRight: END }}
      renderItem={({ item }) => <CarouselItemWP data={item} setParams={setParams} />}
    />
  );
}
