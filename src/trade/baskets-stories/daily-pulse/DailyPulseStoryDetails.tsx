import { StyleSheet, View } from 'react-native';

import { openContentLink } from '@/app/links/openContentLink';
import { useAppDispatch } from '@/store/hooks';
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
  const dispatch = useAppDispatch();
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
          dispatch(openContentLink(action?.link));
        }}
        onModalOpen={stopAnimation}
        onModalClose={startAnimation}
      />
    </View>
  );
}
