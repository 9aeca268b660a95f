import type { ComponentProps, ComponentType } from 'react';
import { SectionList, type SectionListProps } from 'react-native';
import Animated from 'react-native-reanimated';

import { ProductContextWrapper } from '@/app/product/ProductContextWrapper';
import { ProductEnum } from '@/constants/products';
import { ZUIAppBarContainer } from '@/ui/surfaces/ZUIAppBarContainer';

import { useEnterAnimation } from './enterAnimation';
import { ListCell, renderAroundSections } from './ListCell';
import { ListRow, SMOOTH_LIST } from './ListRow';

const AnimatedSectionList = Animated.createAnimatedComponent(SectionList);

interface SectionListPageProps<Item, Section> extends SectionListProps<Item, Section> {
  product?: ProductEnum;
  bar: Pick<
    ComponentProps<typeof ZUIAppBarContainer>,
    'title' | 'onBackPress' | 'RightComponent' | 'testID'
  >;
}

/** A list in sections that scrolls under a bar with a large title. Only the rows near the window are drawn. */
export function SectionListPage<Item, Section>({
  product = ProductEnum.WEALTH,
  bar,
  contentContainerStyle,
  renderItem,
  ...list
}: SectionListPageProps<Item, Section>) {
  const enter = useEnterAnimation();
  // Animating a component loses its type parameters.
  const List = AnimatedSectionList as unknown as ComponentType<SectionListProps<Item, Section>>;
  return (
    <ProductContextWrapper product={product} title={bar.title}>
      <ZUIAppBarContainer {...bar} showBackButton onInitialAppBarHeighSet={enter.start}>
        {({ scrollHandler, initialAppBarHeight }) => (
          <Animated.View style={[{ flex: 1 }, enter.style]}>
            <List
              stickySectionHeadersEnabled={false}
              showsVerticalScrollIndicator={false}
              {...SMOOTH_LIST}
              {...list}
              renderItem={renderItem && ((row) => <ListRow {...row} render={renderItem} />)}
              CellRendererComponent={ListCell}
              renderScrollComponent={renderAroundSections}
              onScroll={scrollHandler}
              contentContainerStyle={[
                { flexGrow: 1, paddingTop: initialAppBarHeight },
                contentContainerStyle,
              ]}
            />
          </Animated.View>
        )}
      </ZUIAppBarContainer>
    </ProductContextWrapper>
  );
}
