import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView } from 'react-native';

import { NotFoundScreen } from '@/app/errors/NotFoundScreen';
import { useParams } from '@/app/navigation/useParams';
import { MIREL_ITEM_STATUS, type MirelItemStatus } from '@/constants/names';
import { Routes } from '@/constants/routes';
import { VideoPageSkeleton } from '@/content/skeletons/VideoPageSkeleton';
import { getAdviceData } from '@/content/store/selectors';
import { setAdviceItems } from '@/content/store/slice';
import { fetchAdviceDetailData, setAdviceVideoStatus } from '@/content/store/thunks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useTheme } from '@/ui/theme/useTheme';
import { PageWrapper } from '@/ui/wrappers/trade/PageWrapper';

import { HeaderMirel } from './HeaderMirel';
import { TryAgainPopup } from './TryAgainPopup';
import { useVideo } from './useVideo';
import { VideoBlock } from './VideoBlock';
import { VideoList } from './VideoList';

const { NOT_STARTED, IN_PROGRESS, COMPLETED } = MIREL_ITEM_STATUS;

/** A video in which an adviser answers a question. */
export function AdviceDetailsPage() {
  const { colors } = useTheme();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { id } = useParams(Routes.ADVICE_DETAILS);
  const { data: series } = useAppSelector(getAdviceData);
  const { entry, isMissing } = useVideo(series, id);
  const videos = series ?? [];
  const video = entry?.data;

  const fetchVideos = () => dispatch(fetchAdviceDetailData(id));
  useEffect(() => void dispatch(fetchAdviceDetailData(id)), [dispatch, id]);
  const report = (status: MirelItemStatus) =>
    dispatch(setAdviceVideoStatus(id, 'ADVICE_VIDEO', status));

  if (isMissing) return <NotFoundScreen />;
  return (
    <PageWrapper backgroundColor={colors.G01} edges={['right', 'left']}>
      <HeaderMirel />
      {video ? (
        <>
          <VideoBlock
            url={video.url}
            title={video.title}
            onPlayingEvent={() => {
              if (video.status?.type === NOT_STARTED) report(IN_PROGRESS);
            }}
            onEndedEvent={() => {
              if (video.status?.type !== COMPLETED) report(COMPLETED);
            }}
          />
          <ScrollView bounces={false}>
            <VideoList videos={videos} playingId={entry.id} />
          </ScrollView>
        </>
      ) : (
        <VideoPageSkeleton />
      )}
      <TryAgainPopup
        actionType={setAdviceItems.type}
        onPrimaryAction={fetchVideos}
        onSecondaryAction={navigation.goBack}
      />
    </PageWrapper>
  );
}
