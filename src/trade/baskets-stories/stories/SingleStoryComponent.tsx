import { useEffect, useState } from 'react';

import { preFetchImage } from '@/app/links/brNavigate';
import type { StoryPage } from '@/trade/baskets-stories/store/storiesSlice';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { addPackage } from '@/ui/testIds';
import { getColor } from '@/ui/theme/appTheme';
import { ThemeScope } from '@/ui/theme/ThemeScope';

import { HeaderBar } from './HeaderBar';
import { PicturePage, type PicturePageProps } from './PicturePage';
import { StoryFrame } from './StoryFrame';
import { PAGE_SECONDS, usePageTimer } from './usePageTimer';

const testIds = addPackage({ STORY_ITEM_SCREEN: 'story_item_screen' });

interface SingleStoryComponentProps {
  stories: readonly StoryPage[];
  onClosePress: () => void;
  handleCtaButton: PicturePageProps['onCtaPress'];
}

/** Plays the pages of one story, and closes after the last. */
export function SingleStoryComponent({
  stories,
  onClosePress,
  handleCtaButton,
}: SingleStoryComponentProps) {
  const [index, setIndex] = useState(0);
  const [loadedIndex, setLoadedIndex] = useState<number>();
  const page = stories[index];
  const following = stories[index + 1];
  const next = () => (following ? setIndex(index + 1) : onClosePress());
  const progress = usePageTimer({
    page: String(index),
    seconds: PAGE_SECONDS,
    isRunning: loadedIndex === index,
    onEnd: next,
  });
  useEffect(() => preFetchImage(following?.imageUrl), [following]);
  useBackHandler(() => {
    onClosePress();
    return true;
  });
  return (
    <ThemeScope isDark>
      <StoryFrame
        backgroundColor={getColor('N.1')}
        testID={testIds.STORY_ITEM_SCREEN}
        onBack={() => setIndex(Math.max(0, index - 1))}
        onNext={next}
        onClose={onClosePress}
      >
        {page && (
          <PicturePage
            key={page.id}
            page={page}
            onLoaded={() => setLoadedIndex(index)}
            onCtaPress={handleCtaButton}
          />
        )}
        <HeaderBar
          stories={stories}
          current={index}
          progress={progress}
          onClosePress={onClosePress}
        />
      </StoryFrame>
    </ThemeScope>
  );
}
