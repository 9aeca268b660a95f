/*
 * Draws one article as a pressable card of fixed size, with a picture, a title and a description.
 * A press logs the click under the article's title and then goes to the LEARN route with the
 * article's url. ArticlesSection lays these cards out in a row and supplies the margins through
 * style.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { MY_GOALS_TAB_EVENTS } from '@/goals-kids/goals/goalEvents';
import type { GoalMeta } from '@/goals-kids/store/goalSlice';
import { logAnalytics } from '@/services/analytics/logEvent';
import { AppImage } from '@/ui/images/AppImage';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const testIDs = {
  CONTAINER: 'article_card_container',
  TITLE: 'article_card_title',
  DESCRIPTION: 'article_card_description',
  IMAGE: 'article_card_image',
};

/**
 * Taken from the store's own list type, so a change to the articles in GoalMeta reaches the props
 * here by itself.
 */
type Article = GoalMeta['goalRelatedNews'][number];

interface ArticleCardProps extends Article {
  /**
   * Comes after the card's own style in the array, so its values win where both set the same one.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Replaces the container's ID alone. Title, description and image have the same IDs in each
   * card, so a test with several cards has to look inside one of them.
   */
  testID?: string;
}

export function ArticleCard({
  title,
  description,
  thumbnailUrl,
  url,
  style,
  testID = testIDs.CONTAINER,
}: ArticleCardProps) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  return (
    <AnimatedRipple
      role="link"
      aria-label={undefined}
      testID={testID}
      style={[styles.card, style]}
      onPress={() => {
        logAnalytics(MY_GOALS_TAB_EVENTS.articleClick(title));
        navigation.navigate(ActRoutes.LEARN, { url });
      }}
    >
      <AppImage
        source={{ uri: thumbnailUrl }}
        contentFit="cover"
        testID={testIDs.IMAGE}
        style={styles.image}
      />
      <ZUITextView upperCase variant="Label3-Wide" numberOfLines={2} testID={testIDs.TITLE}>
        {title}
      </ZUITextView>
      <ZUITextView
        variant="Caption1-Reg"
        color="B02"
        numberOfLines={2}
        testID={testIDs.DESCRIPTION}
        style={styles.description}
      >
        {description}
      </ZUITextView>
    </AnimatedRipple>
  );
}

/**
 * Width and height are fixed so that cards in a row match whatever their texts, which are cut at
 * two lines. The image width is a number of its own and isn't worked out from the card's width and
 * padding: change them together.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  card: {
    width: 196,
    height: 213,
    padding: spacing.s4,
    borderRadius: radius.xxl,
    backgroundColor: colors.W02,
  },
  image: { width: 164, height: 80, marginBottom: spacing.s3, borderRadius: spacing.s7 },
  description: { lineHeight: 16 },
}));
