/*
 * Lists the articles that belong to the goal in a row that scrolls sideways, under a heading. The
 * articles come from the store, and each is spread into an ArticleCard as its props.
 */
import { ScrollView, View } from 'react-native';

import { selectGoalArticles } from '@/goals-kids/store/goalSelectors';
import { useActTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { ArticleCard } from './ArticleCard';

const testIDs = { TITLE: 'articles_section_title', CARD: 'articles_section_card' };

/** What to read about goals of this kind. */
export function ArticlesSection() {
  const styles = useStyles();
  const { articles_caption } = useActTranslations().goals_screen;
  const articles = useAppSelector(selectGoalArticles);
  // Missing and empty lists both leave out the whole section, heading included. The return has to
  // stay below the hooks, which must run in the same order on each render.
  if (!articles?.length) return null;
  return (
    <View>
      <ZUITextView role="heading" upperCase variant="Label2-Wide" testID={testIDs.TITLE}>
        {articles_caption}
      </ZUITextView>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.list}>
        {articles.map((article, index) => (
          <ArticleCard
            key={article.url}
            {...article}
            testID={`${testIDs.CARD}${index}`}
            style={[
              styles.card,
              index === 0 && styles.first,
              index === articles.length - 1 && styles.last,
            ]}
          />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The list reaches past its parent by s2 on the left and s4 on the right, and the first and last
 * cards give that back as margins. So the first card starts level with the heading (-s2 + s2 = 0),
 * while cards can scroll out to the edge. A single article gets both first and last.
 */
const useStyles = makeStyles(({ spacing }) => ({
  /** To the edges of the page. */
  list: { marginLeft: -spacing.s2, marginRight: -spacing.s4 },
  card: { marginVertical: spacing.s4, marginRight: spacing.s3 },
  first: { marginLeft: spacing.s2 },
  last: { marginRight: spacing.s4 },
}));
