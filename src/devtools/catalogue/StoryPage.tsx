import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import { ErrorBoundaryWrapper } from '@/app/errors/ErrorBoundaryWrapper';
import { Announced } from '@/ui/feedback/Announced';
import { KeyboardSpace } from '@/ui/modals/KeyboardSpace';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';

import { Panels } from './panels/Panels';
import { decorators } from './preview';
import type { CatalogueStory } from './sections';
import { StoryContext, useArgs } from './useArgs';

/** A story with the panels that change it and tell about it. */
export function StoryPage({ story }: { story: CatalogueStory }) {
  return (
    <StoryContext value={story}>
      <KeyboardSpace style={{ flex: 1 }}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ flexGrow: 1 }}
          style={{ flex: 1 }}
        >
          <Preview story={story} />
        </ScrollView>
        <View style={{ height: '45%' }}>
          <Panels story={story} />
        </View>
      </KeyboardSpace>
    </StoryContext>
  );
}

function Preview({ story }: { story: CatalogueStory }) {
  const { args, resetArgs } = useArgs();
  const { Component } = story;
  const content: ReactNode = (
    <ErrorBoundaryWrapper
      renderFallback={(retry) => (
        <BrokenStory
          onReset={() => {
            resetArgs();
            retry();
          }}
        />
      )}
    >
      <Component {...args} />
    </ErrorBoundaryWrapper>
  );
  return [...story.decorators, ...decorators].reduce(
    (inner, Decorator) => <Decorator>{inner}</Decorator>,
    content,
  );
}

/** A control takes any value, also one that the component can't draw. */
const BrokenStory = ({ onReset }: { onReset: () => void }) => (
  <View style={{ alignItems: 'center', gap: 8 }}>
    <Announced>
      <ZUITextView>The component can’t be drawn with these arguments.</ZUITextView>
    </Announced>
    <ZUITextButton onPress={onReset}>Reset arguments</ZUITextButton>
  </View>
);
