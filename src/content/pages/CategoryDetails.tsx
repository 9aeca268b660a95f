import { useEffect } from 'react';
import { View } from 'react-native';

import { useParams } from '@/app/navigation/useParams';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { MIREL_ITEM_STATUS } from '@/constants/names';
import { Routes } from '@/constants/routes';
import { getGuideData } from '@/content/store/selectors';
import type { ContentId, ContentWidget } from '@/content/store/slice';
import { fetchGuideData } from '@/content/store/thunks';
import { MirelComponent } from '@/content/widgets/MirelComponent';
import { useTranslations } from '@/localisation/context';
import { logAnalytics, logEventMoEngage } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { CONTENT_PAGE_EVENTS } from './contentPageEvents';
import { toNumber } from './toNumber';

const testIds = addPackage({ CARD_DETAIL_TITLE: 'card_details_title' });

/** A guide: what belongs to it, and how far its reader is. */
export function CategoryDetails() {
  const { id } = useParams(Routes.CATEGORY_DETAILS);
  useEffect(() => {
    logAnalytics(CONTENT_PAGE_EVENTS.guideLoad(id));
    logEventMoEngage('wl_guide_viewed', [{ name: 'id', desc: toNumber(id) }]);
  }, [id]);
  return <Guide id={id} />;
}

function Guide({ id }: { id: ContentId }) {
  const styles = useStyles();
  const { guide_text } = useTranslations().knowledge_screen;
  const guide = useAppSelector((state) => getGuideData(state, id));
  // Who comes back from an article has read it.
  const { isLoading, retry } = useStoreLoad(fetchGuideData(id), { key: id, refreshOnFocus: true });

  const items = guide?.data ?? [];
  const logPress = (item: ContentWidget) => {
    if (item.type === 'ARTICLE_INTRO_LIST_WIDGET')
      logAnalytics(CONTENT_PAGE_EVENTS.articleClick(id, item));
    if (item.type === 'VIDEO_INTRO_LIST_WIDGET')
      logAnalytics(CONTENT_PAGE_EVENTS.videoClick(id, item));
  };
  return (
    <AnimatedBarWrapper
      showBackButton
      title={guide?.heading}
      headerTestId={testIds.CARD_DETAIL_TITLE}
    >
      {!guide && (isLoading ? <Loader /> : <LoadFailed onRetry={retry} />)}
      {guide && (
        <View style={styles.content}>
          {guide.description && <ZUITextView>{guide.description}</ZUITextView>}
          <ZUITextView role="heading" variant="Label2-Wide" upperCase style={styles.caption}>
            {guide_text}
          </ZUITextView>
          {items.map((item, index) => (
            <MirelComponent
              key={item.id}
              data={item}
              isLastItem={index === items.length - 1}
              isNextInProgress={
                items[index + 1]?.data?.status?.type === MIREL_ITEM_STATUS.IN_PROGRESS
              }
              onPress={() => logPress(item)}
            />
          ))}
        </View>
      )}
    </AnimatedBarWrapper>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { padding: spacing.s4 },
  caption: { marginTop: spacing.s6 },
}));
