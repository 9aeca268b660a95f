/*
 * Shows a text in full at first, measures it, and folds it to two lines if it turns out longer.
 * Two flags drive this: one records that the text is long, the other that the reader has opened
 * it. The links at the end of the text and below it only switch the second flag.
 */
import { useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { TextButton } from '@/ui/press/TextButton';
import { AppText, textStyles } from '@/ui/text/AppText';
import { useTheme } from '@/ui/theme/useTheme';
import type { PopupTheme } from '@/wealth/information/popup-legacy/popupThemes';

import { CARD_THEMES } from './cardThemes';

const LINES = 2;

/** A fund's objective. One of more than two lines is folded. */
export function FundDescriptionText({
  text,
  theme = 'dark',
}: {
  text?: string;
  theme?: PopupTheme;
}) {
  const { see_more_cta, see_less_cta } = useTranslations().select_portfolio_popup_tabs;
  const { fontScale } = useTheme();
  // Only ever set to true. Once folded, the text measures two lines, and taking that as the new
  // answer would unfold it again in a loop.
  const [isLong, setLong] = useState(false);
  const [isExpanded, setExpanded] = useState(false);
  // Comes after the hooks, so that they run in the same order whether or not there is a text.
  if (!text) return null;

  // Browsers don't report a text's lines, so they are counted from its height before it is folded.
  const countLines = ({ nativeEvent }: LayoutChangeEvent) => {
    // The line height grows with the user's font scale, as the measured height does. With a line
    // height of 16 and a scale of 1.5, a line is 24 high, so a height of 72 counts as three lines.
    const lineHeight = textStyles.caption2.lineHeight * fontScale;
    // Rounding absorbs small layout fractions: 2.1 lines count as two and stay unfolded.
    if (Math.round(nativeEvent.layout.height / lineHeight) > LINES) setLong(true);
  };
  const look = CARD_THEMES[theme];
  const isFolded = isLong && !isExpanded;
  // The closing link is nested in the text so that it follows the last word. The opening link
  // stands below instead, as the two-line limit would cut it off inside the text.
  return (
    <View>
      <AppText
        variant="caption2"
        color={look.objective}
        numberOfLines={isFolded ? LINES : undefined}
        onLayout={countLines}
      >
        {text}
        {isExpanded && ' '}
        {isExpanded && (
          <AppText
            role="button"
            variant="caption2"
            color={look.link}
            onPress={() => setExpanded(false)}
          >
            {see_less_cta}
          </AppText>
        )}
      </AppText>
      {isFolded && (
        <TextButton
          type="link"
          textVariant="caption2"
          color={look.link}
          style={styles.more}
          onPress={() => setExpanded(true)}
        >
          {see_more_cta}
        </TextButton>
      )}
    </View>
  );
}

const styles = {
  more: { alignSelf: 'flex-start', paddingHorizontal: 0, paddingVertical: 0 },
} as const;
