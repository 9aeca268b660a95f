import { useRef, useState } from 'react';
import { FlatList, View } from 'react-native';

import { CustomPagination } from '@/ui/controls/CustomPagination';
import { addPackage } from '@/ui/testIds';
import { spacing } from '@/ui/theme/appTheme';
import { snapPoint, snapping } from '@/ui/wrappers/snapping';
import type { CatalogueEntry } from '@/wealth/catalogue/store/records';

import { CarouselItem, useItemWidth } from './CarouselItem';

const testIds = addPackage({
  CONTAINER: 'CONTAINER',
  PAGINATION_CONTAINER: 'PAGINATION_CONTAINER',
});

interface PortfolioCarouselProps {
  portfolios: readonly CatalogueEntry[];
  onPortfolioBrowse: (portfolio: CatalogueEntry) => void;
  testID?: string;
}

/** Portfolios on pictures, one after another without an end. */
export function PortfolioCarousel({
  portfolios,
  onPortfolioBrowse,
  testID = testIds.CONTAINER,
}: PortfolioCarouselProps) {
  const list = useRef<FlatList<CatalogueEntry>>(null);
  const [active, setActive] = useState(0);
  const count = portfolios.length;
  // The cards stand there three times, and the list is always moved back to those in the middle.
  const copies = count > 1 ? [0, 1, 2] : [0];
  const step = useItemWidth() + spacing.m;
  const round = count * step;

  const follow = (x: number) => {
    setActive(Math.round(x / step) % count);
    if (copies.length === 1) return;
    if (x < round / 2) list.current?.scrollToOffset({ offset: x + round, animated: false });
    else if (x > 1.5 * round + step)
      list.current?.scrollToOffset({ offset: x - round, animated: false });
  };
  return (
    <View testID={testID} style={{ paddingTop: spacing.m }}>
      <FlatList
        ref={list}
        horizontal
        data={copies.flatMap(() => portfolios)}
        keyExtractor={({ portfolioType }, index) => `${portfolioType}${index}`}
        getItemLayout={(_, index) => ({ index, length: step, offset: index * step })}
        initialScrollIndex={copies.length > 1 ? count : 0}
        initialNumToRender={copies.length * count}
        showsHorizontalScrollIndicator={false}
        snapToInterval={step}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
        style={[{ flexGrow: 0 }, snapping()]}
        renderItem={({ item, index }) => (
          // Each is read out once.
          <View
            aria-hidden={copies.length > 1 && Math.floor(index / count) !== 1}
            style={snapPoint}
          >
            <CarouselItem data={item} onPortfolioBrowse={onPortfolioBrowse} />
          </View>
        )}
      />
      <View testID={testIds.PAGINATION_CONTAINER}>
        <CustomPagination
          activeDotIndex={active}
          dotsLength={count}
          containerStyle={
            count > 1
              ? { marginVertical: -15 }
              : { marginTop: spacing.xs, marginBottom: spacing.xxxxs }
          }
        />
      </View>
    </View>
  );
}
