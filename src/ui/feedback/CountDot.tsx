/*
 * Draws a count in a small badge, cut off at two digits: 99 is shown as it is, 100 becomes "99+",
 * and 0 is drawn too, so a caller that wants no badge for it has to leave it out.
 */
import { View } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { deviceUtils } from '@/ui/theme/device';
import { textScaling } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

/** How many there are, in a red badge. */
export function CountDot({ count }: { count: number }) {
  const styles = useStyles();
  return (
    <View style={styles.dot}>
      <ZUITextView
        variant="Caption2-Semi"
        color="W02"
        maxFontSizeMultiplier={textScaling.tabBarAndBadge}
        style={styles.text}
      >
        {count > 99 ? '99+' : count}
      </ZUITextView>
    </View>
  );
}

/**
 * The height is fixed while the width grows with the text. The minimum width equals the height, so
 * the badge is never narrower than it is high.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  dot: {
    height: 14,
    minWidth: 14,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.s1,
    borderRadius: 20,
    backgroundColor: colors.R02,
  },
  text: { marginTop: deviceUtils.isIOS ? 0 : -1 },
}));
