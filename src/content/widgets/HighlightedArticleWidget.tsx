/*
 * Draws one article as a large picture with title, subtitle, facts and an optional button below
 * it. The variant decides between a plain look and a card with its own surface, and the status
 * adds the edge and the text from ItemStatus. The whole surface is one link: the button takes no
 * touches, so a press on it reaches LinkView, which runs onPress and then follows the url.
 */
import { View } from 'react-native';

import { MIREL_ITEM_STATUS } from '@/constants/names';
import { decodeHtml } from '@/content/html/decodeHtml';
import { ShimmerImage } from '@/ui/images/ShimmerImage';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { Button } from './Button';
import { ItemStatus } from './ItemStatus';
import { LinkView } from './LinkView';
import type { DrawnWidgetProps } from './widget.types';
import { WidgetIcon } from './WidgetIcon';

/** One article with a large picture; one that was begun has a gold edge. */
export function HighlightedArticleWidget({ data: article, onPress }: DrawnWidgetProps) {
  const styles = useStyles();
  // The heading stands in only for a title that is null or undefined.
  const { title, heading, subtitle, duration, action, status } = article.data ?? {};
  // Only the number 1 makes a card; a record without a variant gets the plain look.
  const isCard = article.variant === 1;
  return (
    <LinkView
      to={article.navigation?.url}
      onViewPress={onPress}
      style={[
        styles.article,
        isCard && styles.card,
        status?.type === MIREL_ITEM_STATUS.IN_PROGRESS && styles.active,
      ]}
    >
      <ShimmerImage
        source={{ uri: article.style?.backgroundImage }}
        style={[styles.picture, isCard && styles.cardPicture]}
      />
      <View style={styles.texts}>
        <ZUITextView variant="Sub2-Semi">{decodeHtml(title ?? heading)}</ZUITextView>
        {subtitle && (
          <ZUITextView color="B04" style={styles.below}>
            {subtitle}
          </ZUITextView>
        )}
        <View style={[styles.facts, styles.below]}>
          {duration && (
            <>
              <WidgetIcon name="time" size={15} color="B03" />
              <ZUITextView variant="Caption1-Reg" color="B03">
                {duration}
              </ZUITextView>
            </>
          )}
          <ItemStatus status={status} />
        </View>
        {action && (
          <View pointerEvents="none" style={styles.below}>
            <Button outlined>{action}</Button>
          </View>
        )}
      </View>
    </LinkView>
  );
}

/**
 * The order in the style list counts: active comes after card, so an article that is both gets the
 * smaller bottom padding of active along with the card's background. cardPicture likewise follows
 * picture and squares its two lower corners, so that the picture meets the card's surface.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  article: {
    marginTop: spacing.xs,
    marginHorizontal: spacing.m,
    marginBottom: spacing.m,
    borderRadius: 14,
  },
  card: { paddingBottom: spacing.m, backgroundColor: colors.W02 },
  active: {
    paddingBottom: spacing.s,
    borderWidth: 1,
    borderColor: colors.systemWarningWarning,
  },
  picture: { width: '100%', height: 200, borderRadius: 14, backgroundColor: colors.B06 },
  cardPicture: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  texts: { marginTop: 15, paddingHorizontal: spacing.s },
  below: { marginTop: 10 },
  facts: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
}));
