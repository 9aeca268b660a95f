import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Platform, ScrollView, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { NotFoundScreen } from '@/app/errors/NotFoundScreen';
import { useParams } from '@/app/navigation/useParams';
import { MIREL_ITEM_STATUS, type MirelItemStatus } from '@/constants/names';
import { Routes } from '@/constants/routes';
import { VideoPageSkeleton } from '@/content/skeletons/VideoPageSkeleton';
import { getInsightsData } from '@/content/store/selectors';
import { fetchInsightsDetailData, setInsightVideoStatus } from '@/content/store/thunks';
import { WealthNavBar } from '@/shared/bars/WealthNavBar';
import { ActionTypes } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { addPackage } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/useTheme';

import { TryAgainPopup } from './TryAgainPopup';
import { useVideo } from './useVideo';
import { VideoBlock } from './VideoBlock';
import { VideoList } from './VideoList';

const testIds = addPackage({
  CONTAINER: 'insightsContainer',
  YOUTUBE_PLAYER: 'youtubePlayer',
  VIDEOS_LIST: 'videosList',
  TITLE_TEXT: 'titleText',
});

/** Milliseconds that phones with Android get for the player alone. */
const LIST_DELAY = 600;
const { NOT_STARTED, IN_PROGRESS, COMPLETED } = MIREL_ITEM_STATUS;

/** A video on the markets, and the others of its series. */
export function InsightsDetailsPage() {
  const { colors } = useTheme();
  const offsetY = useSharedValue(0);
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { id } = useParams(Routes.INSIGHTS_DETAILS);
  const { data: series, featuredInsightsVideoId: featuredId } = useAppSelector(getInsightsData);
  const { entry, isMissing } = useVideo(series, id);
  const video = entry?.data;
  const videos = series ?? [];
  const isListReady = useListReady();

  const fetchVideos = () => dispatch(fetchInsightsDetailData(id));
  useEffect(() => dispatch(fetchInsightsDetailData(id)), [dispatch, id]);

  // The server features the video that was asked for, and keeps the marks of the featured one only.
  const report = (status: MirelItemStatus) => {
    const featured = videos.find((one) => one.id === featuredId);
    if (featured) dispatch(setInsightVideoStatus(featured.id, 'INSIGHT_VIDEO', status));
  };
  if (isMissing) return <NotFoundScreen />;
  return (
    <View style={{ flex: 1, backgroundColor: colors.G01 }}>
      <WealthNavBar showBackButton offsetY={offsetY} />
      {video ? (
        <View testID={testIds.CONTAINER} style={{ flex: 1 }}>
          <VideoBlock
            url={video.url}
            title={video.title}
            testIDs={{ player: testIds.YOUTUBE_PLAYER, title: testIds.TITLE_TEXT }}
            onPlayingEvent={() => {
              if (video.status?.type === NOT_STARTED) report(IN_PROGRESS);
            }}
            onEndedEvent={() => {
              if (video.status?.type !== COMPLETED) report(COMPLETED);
            }}
          />
          <ScrollView bounces={false}>
            <VideoList
              videos={isListReady ? videos : []}
              playingId={featuredId}
              testID={testIds.VIDEOS_LIST}
            />
          </ScrollView>
        </View>
      ) : (
        <VideoPageSkeleton numberOfItems={3} />
      )}
      <TryAgainPopup
        actionType={ActionTypes.SET_INSIGHTS_ITEMS}
        onPrimaryAction={fetchVideos}
        onSecondaryAction={navigation.goBack}
      />
    </View>
  );
}

function useListReady() {
  const [isReady, setReady] = useState(Platform.OS === 'ios');
  useTimeout(() => setReady(true), LIST_DELAY);
  return isReady;
}
