import { ScrollView, View } from 'react-native';

import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { type CatalogueStory, sections } from './sections';

export function StoryList({ onOpen }: { onOpen: (story: CatalogueStory) => void }) {
  const styles = useStyles();
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {sections.map(({ title, stories }) => (
        <View key={title}>
          <ZUITextView role="heading" variant="Sub3-Semi" style={styles.title}>
            {title}
          </ZUITextView>
          <View style={styles.card}>
            {stories.map((story, index) => (
              <View key={story.id}>
                {index > 0 && <ZUIDivider style={styles.divider} />}
                <AnimatedRipple
                  role="button"
                  aria-label={`${title}, ${story.name}`}
                  scaleOnPress={false}
                  style={styles.story}
                  onPress={() => onOpen(story)}
                >
                  <ZUITextView color="B03" style={styles.name}>
                    {story.name}
                  </ZUITextView>
                  <ZUIIcon source={CaretRight} size={16} color="B07" />
                </AnimatedRipple>
              </View>
            ))}
          </View>
        </View>
      ))}
    </ScrollView>
  );
}

const useStyles = makeStyles(({ card, radius, spacing }) => ({
  list: { gap: spacing.s4, padding: spacing.s4, paddingBottom: spacing.s10 },
  title: { marginBottom: spacing.s2 },
  card: {
    ...card,
  },
  story: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    minHeight: 48,
    paddingHorizontal: spacing.s4,
    borderRadius: radius.m,
  },
  name: { flex: 1 },
  divider: { marginHorizontal: spacing.s4 },
}));
