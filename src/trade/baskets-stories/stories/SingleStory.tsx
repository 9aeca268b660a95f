import { useEffect, useEffectEvent } from 'react';

import { openContentLink } from '@/app/links/openContentLink';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { openURL } from '@/services/openURL';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectMarketingStory } from '@/trade/baskets-stories/store/storiesSelectors';
import { fetchMarketingStory } from '@/trade/baskets-stories/store/storiesThunks';
import { showToast } from '@/ui/feedback/showToast';

import { SingleStoryComponent } from './SingleStoryComponent';
import { StoryCtaTypeEnum } from './storyCta';
import { SINGLE_STORY_EVENTS } from './storyEvents';

/** The story that a marketing card announces. */
export function SingleStory() {
  const { id, type } = useParams(Routes.STORY);
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { errors } = useTranslations();
  const story = useAppSelector((state) => selectMarketingStory(state, id));

  const giveUp = useEffectEvent(() => {
    // Who has left meanwhile mustn't be sent back from another screen.
    if (navigation.isFocused()) navigation.goBack();
    showToast(errors.unknown_error_text, { type: 'error' });
    logAnalytics(SINGLE_STORY_EVENTS.screenLoadError());
  });
  useEffect(() => {
    if (story) logAnalytics(SINGLE_STORY_EVENTS.screenLoad());
    else dispatch(fetchMarketingStory(id, type, undefined, () => giveUp()));
  }, [id, type, story, dispatch]);
  if (!story) return null;

  const handleCtaButton = (link: string, ctaType?: StoryCtaTypeEnum) => {
    navigation.goBack();
    if (ctaType === StoryCtaTypeEnum.EXTERNAL_LINK) {
      void openURL(link);
      return;
    }
    dispatch(openContentLink(link));
    logAnalytics(SINGLE_STORY_EVENTS.ctaClick(link, id));
  };
  return (
    <SingleStoryComponent
      key={id}
      stories={story.stories}
      onClosePress={() => navigation.goBack()}
      handleCtaButton={handleCtaButton}
    />
  );
}
