import { StyleSheet, View } from 'react-native';

import { DeepLinkService } from '@/app/links/deepLinkService';
import type { StoryPage } from '@/trade/baskets-stories/store/storiesSlice';

import { DailyPulseStoryFooter } from './DailyPulseStoryFooter';
import { storyPages } from './storyPages';

interface DailyPulseStoryDetailsProps {
  data: StoryPage;
  onClose: () => void;
  stopAnimation: () => void;
  startAnimation: () => void;
}

/** A page of the daily pulse. One of a kind that the app doesn't know yet stays empty. */
export function DailyPulseStoryDetails({
  data,
  onClose,
  stopAnimation,
  startAnimation,
}: DailyPulseStoryDetailsProps) {
  const { dailyPulseCategory, navigationTab } = data;
  if (!dailyPulseCategory) return null;
  const Page = storyPages[dailyPulseCategory];
  if (!Page) return <View />;
  const action = navigationTab?.[0];
  return (
    <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      <Page data={data} onClose={onClose} />
      <DailyPulseStoryFooter
        primaryCtaText={action?.displayText}
        onPrimaryPress={() => {
          onClose();
          if (action?.link)
            DeepLinkService.setDeepLinkData({
              url: action.link,
              isAuthPath: true,
              skipDelay: true,
            });
        }}
        onModalOpen={stopAnimation}
        onModalClose={startAnimation}
      />
    </View>
  );
}
