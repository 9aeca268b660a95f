import { View } from 'react-native';

import { decodeHtml } from '@/content/html/decodeHtml';
import { AppImage } from '@/ui/images/AppImage';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { IntroListItem } from './IntroListItem';
import { LinkView } from './LinkView';
import type { DrawnWidgetProps } from './widget.types';

/** An article of the magazine: the first of a group with a large picture, the others as rows. */
export function ArticleIntro(props: DrawnWidgetProps) {
  const styles = useStyles();
  const { data: article, isFirstItem = false, onPress } = props;
  if (isFirstItem) return <IntroListItem {...props} widgetName="ARTICLE_INTRO_LIST_WIDGET" />;
  const { title, heading, duration } = article.data ?? {};
  return (
    <LinkView to={article.navigation?.url} onViewPress={onPress} style={styles.card}>
      <AppImage source={{ uri: article.style?.backgroundImage }} style={styles.picture} />
      <View style={styles.texts}>
        <ZUITextView variant="Price4-Reg">{decodeHtml(title ?? heading)}</ZUITextView>
        <ZUITextView variant="Caption1-Reg" color="B03">
          {duration}
        </ZUITextView>
      </View>
    </LinkView>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  card: {
    marginVertical: spacing.s2,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.materialOutlineVariant,
    borderRadius: radius.m,
    backgroundColor: colors.W02,
  },
  picture: { width: '100%', aspectRatio: 16 / 9, backgroundColor: colors.B06 },
  texts: { gap: spacing.s1, padding: spacing.s4 },
}));
