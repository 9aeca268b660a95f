import type { ReactElement } from 'react';
import { FlatList, View } from 'react-native';

import { DailyPulseKey } from '@/trade/baskets-stories/store/dailyPulse';
import type { StoryItem } from '@/trade/baskets-stories/store/storiesSlice';

import { DailyPulseCircle, IGCircleTestIDs } from './DailyPulseCircle';
import { StoryCircleListItem } from './StoryCircleListItem';

interface StoryCircleListViewProps {
  data: readonly StoryItem[];
  handleStoryItemPress: (story: StoryItem) => void;
  avatarSize?: number;
  showText?: boolean;
  listHeaderComponent?: ReactElement;
}

const pulseIds = {
  [DailyPulseKey.portfolioinsights]: IGCircleTestIDs.portfolioInsightCircle,
  [DailyPulseKey.marketInsights]: IGCircleTestIDs.marketInsightCircle,
};

export const StoryCircleListView = ({
  data,
  handleStoryItemPress,
  avatarSize,
  showText,
  listHeaderComponent,
}: StoryCircleListViewProps) => (
  <FlatList
    horizontal
    bounces={false}
    showsHorizontalScrollIndicator={false}
    data={data}
    keyExtractor={(_, index) => String(index)}
    ListHeaderComponent={listHeaderComponent}
    ListFooterComponent={<View style={{ width: 8 }} />}
    contentContainerStyle={{ paddingLeft: 5 }}
    renderItem={({ item, index }) =>
      item.dailyPulseKey ? (
        <DailyPulseCircle
          dailyPulseKey={item.dailyPulseKey}
          title={item.title}
          testID={pulseIds[item.dailyPulseKey]}
          onPress={() => handleStoryItemPress(item)}
        />
      ) : (
        <StoryCircleListItem
          item={item}
          index={index}
          avatarSize={avatarSize}
          showText={showText}
          handleStoryItemPress={handleStoryItemPress}
        />
      )
    }
  />
);
