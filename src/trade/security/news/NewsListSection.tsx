/*
 * Shows news cards under an optional heading, in one of two ways depending on their number. A
 * short list is laid out directly, a longer one goes through a list component that can scroll and
 * take a reference. Both ways use the same card renderer and the same separator, so a card looks
 * and reacts alike in either. A press opens the article's screen and then tells the parent.
 */
import { Fragment, memo, type Ref } from 'react';
import {
  type FlatList,
  type FlatListProps,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import type { NewsItem } from '@/trade/discover/store/newsSlice';
import { NewsCard } from '@/trade/security/components/NewsCard';
import { NewsListSectionTestIds } from '@/trade/security/testIds';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { LongList } from '@/ui/wrappers/LongList';

/**
 * Four articles are laid out as plain views, five go into the `LongList`.
 */
const VIRTUALISED_FROM = 5;

interface NewsListSectionProps {
  title?: string;
  /** Only a list of five or more has it, as it has `listProps` and the reference. */
  subTitle?: string;
  newsList: readonly NewsItem[];
  showStockChips?: boolean;
  /**
   * Lets the section fill its parent and the long list scroll by itself. When off, scrolling is
   * left to the page around it.
   */
  scrollable?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Spread last onto the long list, so that it overrides the defaults set there, such as
   * `scrollEnabled` or the test id. The card renderer cannot be replaced this way.
   */
  listProps?: Partial<Omit<FlatListProps<NewsItem>, 'renderItem' | 'onScroll'>>;
  /** Called after the article has been opened. */
  newsItemClick?: (ticker: string, title: string, index: number) => void;
  hidePublisher?: boolean;
  hideFullStop?: boolean;
  ref?: Ref<FlatList<NewsItem>>;
}

/**
 * Defined outside the component so that its type stays the same. A function made anew on each
 * render would make React remount the dividers.
 */
const Separator = () => <ZUIDivider />;

/**
 * `look` gathers the props not named here, which are `showStockChips`, `hidePublisher` and
 * `hideFullStop`, and passes them to each card. A prop added to the interface ends up there too
 * unless it is taken out by name.
 */
export const NewsListSection = memo(function NewsListSection({
  title,
  subTitle,
  newsList,
  scrollable = false,
  style,
  listProps,
  newsItemClick,
  ref,
  ...look
}: NewsListSectionProps) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  // The article's fields are spread first and `look` after them, so the section's settings win
  // over a field of the same name.
  const renderCard = ({ item, index }: { item: NewsItem; index: number }) => (
    <NewsCard
      {...item}
      {...look}
      testID={NewsListSectionTestIds.NEWS_CARD}
      onPress={() => {
        navigation.push(ActRoutes.NEWS_DETAILS, {
          articleUrl: item.articleUrl,
          stockId: getStockId(item),
        });
        newsItemClick?.(item.ticker, item.title, index);
      }}
    />
  );
  return (
    <View testID={NewsListSectionTestIds.NEWS_CONTAINER} style={[scrollable && styles.fill, style]}>
      {!!title && (
        <ZUITextView role="heading" variant="Label1-Wide" upperCase style={styles.title}>
          {title}
        </ZUITextView>
      )}
      {newsList.length >= VIRTUALISED_FROM ? (
        <LongList
          ref={ref}
          data={newsList}
          keyExtractor={(_, index) => String(index)}
          renderItem={renderCard}
          ItemSeparatorComponent={Separator}
          ListHeaderComponent={
            subTitle ? (
              <ZUITextView variant="Body2-Reg" color="B03">
                {subTitle}
              </ZUITextView>
            ) : null
          }
          scrollEnabled={scrollable}
          testID={NewsListSectionTestIds.NEWS_LIST}
          {...listProps}
        />
      ) : (
        newsList.map((item, index) => (
          <Fragment key={item.externalId}>
            {index > 0 && <Separator />}
            {renderCard({ item, index })}
          </Fragment>
        ))
      )}
    </View>
  );
});

const useStyles = makeStyles(({ spacing }) => ({
  fill: { flex: 1 },
  title: { marginBottom: spacing.s2 },
}));
