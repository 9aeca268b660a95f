import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ZUIPageWrapper } from '@/ui/bars/ZUIPageWrapper';
import { setInert } from '@/ui/hooks/setInert';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { useTheme } from '@/ui/theme/useTheme';

import type { CatalogueStory } from './sections';
import { StoryList } from './StoryList';
import { StoryPage } from './StoryPage';

/** Shows the components of the app one by one, with arguments that can be changed. */
export function ComponentCatalogue() {
  const { colors } = useTheme();
  const [story, setStory] = useState<CatalogueStory>();
  const isStoryOpen = story !== undefined;
  const closeStory = useCallback(() => {
    setStory(undefined);
    return true;
  }, []);
  useBackHandler(closeStory, isStoryOpen);
  return (
    <ZUIPageWrapper
      navigationBarProps={
        story
          ? { title: story.name, subtitle: story.title, showBackButton: true, goBack: closeStory }
          : { title: 'Component catalogue' }
      }
    >
      <View style={{ flex: 1 }}>
        {/* Stays under the story, so that it is found again where it was left. */}
        <View
          ref={(view) => setInert(view, isStoryOpen)}
          aria-hidden={isStoryOpen}
          style={{ flex: 1 }}
        >
          <StoryList onOpen={setStory} />
        </View>
        {story && (
          <View style={[StyleSheet.absoluteFill, { backgroundColor: colors.G01 }]}>
            <StoryPage story={story} />
          </View>
        )}
      </View>
    </ZUIPageWrapper>
  );
}
