import { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { useParams } from '@/app/navigation/useParams';
import { useLoad } from '@/app/request/useLoad';
import { Routes } from '@/constants/routes';
import { decodeHtml } from '@/content/html/decodeHtml';
import { VideoPageSkeleton } from '@/content/skeletons/VideoPageSkeleton';
import type { ContentId } from '@/content/store/slice';
import { fetchWebinar, type Webinar } from '@/content/store/thunks';
import { type AnalyticsLabel, logEventMoEngage } from '@/services/analytics/logEvent';
import { WealthNavBar } from '@/shared/bars/WealthNavBar';
import { useAppDispatch } from '@/store/hooks';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { useTheme } from '@/ui/theme/useTheme';

import { VideoBlock } from './VideoBlock';

export interface VideoParams {
  id?: ContentId;
  /** Without it the video is looked up by its id. */
  data?: Webinar['data'];
  /** Sent each time the video begins or goes on. */
  moengageEvents?: { event: string; attributes: AnalyticsLabel[] }[];
}

/** Links can bring parameters of their own, but only as texts. */
const isVideo = (data: unknown): data is Webinar['data'] =>
  typeof (data as Partial<Webinar['data']> | undefined)?.url === 'string';

/** A single video, such as the recording of a webinar. */
export function VideoDetailsPage() {
  const { colors } = useTheme();
  const offsetY = useSharedValue(0);
  const dispatch = useAppDispatch();
  const params = useParams(Routes.VIDEO_DETAILS);
  const { id, moengageEvents } = params;
  const given = isVideo(params.data) ? params.data : undefined;
  const { data, isLoading, retry } = useLoad<Webinar>(
    (done, failed) => dispatch(fetchWebinar(id ?? '', done, failed)),
    { key: id, isEnabled: !given },
  );
  const video = given ?? data?.data;

  const logPlaying = () => {
    if (!Array.isArray(moengageEvents)) return;
    for (const { event, attributes } of moengageEvents) logEventMoEngage(event, attributes);
  };
  return (
    <View style={{ flex: 1, backgroundColor: colors.G01 }}>
      <WealthNavBar showBackButton offsetY={offsetY} />
      {video ? (
        <VideoBlock url={video.url} title={decodeHtml(video.title)} onPlayingEvent={logPlaying} />
      ) : isLoading ? (
        <VideoPageSkeleton numberOfItems={0} />
      ) : (
        <LoadFailed onRetry={retry} />
      )}
    </View>
  );
}
