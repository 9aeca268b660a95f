import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import type { PressHandler } from '@/ui/press/AnimatedRipple';
import { ZUITouchableRipple } from '@/ui/press/ZUITouchableRipple';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const peerPicksIndicatorTestIDs = addPackage({
  CONTAINER: 'peer_picks_indicator',
  TEXT: 'peer_picks_indicator_text',
});

export interface PeerPicksIndicatorProps {
  percent: number;
  onPress?: PressHandler;
  variant?: 'stockCard' | 'stockPage';
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** How many people like the customer hold a security. */
export function PeerPicksIndicator({
  percent,
  onPress,
  variant = 'stockCard',
  style,
  testID = peerPicksIndicatorTestIDs.CONTAINER,
}: PeerPicksIndicatorProps) {
  const styles = useStyles();
  const { stock_card_peer_percent_text, stock_page_peer_percent_text } =
    useActTranslations().general;
  const isOnPage = variant === 'stockPage';
  const text = isOnPage ? stock_page_peer_percent_text : stock_card_peer_percent_text;
  return (
    <ZUITouchableRipple
      role="link"
      aria-label={undefined}
      // The card's name lies right above it.
      reach={isOnPage ? undefined : 24}
      testID={testID}
      style={[styles.tag, isOnPage && styles.onPage, style]}
      onPress={onPress}
    >
      <View style={styles.dot} />
      <ZUITextView variant="Caption2-Reg" color="B03" testID={peerPicksIndicatorTestIDs.TEXT}>
        {interpolate(text, { percent })}
      </ZUITextView>
    </ZUITouchableRipple>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing.s1,
    paddingHorizontal: spacing.s1,
    paddingVertical: 2,
    borderRadius: spacing.s1,
    backgroundColor: colors.W01,
  },
  onPage: { borderRadius: spacing.s2 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.B08 },
}));
