import { View } from 'react-native';

import { useLargeText } from '@/ui/hooks/useLargeText';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { textScaling } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

import type { HorizontalEntry } from './useMenuConfig';

/** What customers need most often, side by side. */
export function MenuHorizontal({ data = [] }: { data?: readonly HorizontalEntry[] }) {
  const styles = useStyles();
  const isTextLarge = useLargeText();
  return (
    <View style={styles.row}>
      {data.map(({ caption, icon: Icon, testID, onPress }) => (
        <AnimatedRipple
          key={testID}
          role="button"
          aria-label={undefined}
          testID={testID}
          style={styles.pill}
          onPress={onPress}
        >
          {!isTextLarge && <Icon width={20} />}
          <ZUITextView
            variant="Caption1-Semi"
            color="B02"
            maxFontSizeMultiplier={textScaling.controlLabel}
            style={styles.caption}
          >
            {caption}
          </ZUITextView>
        </AnimatedRipple>
      ))}
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s3 },
  pill: {
    flexGrow: 1,
    flexBasis: '25%',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s2,
    paddingHorizontal: spacing.s2,
    borderWidth: 1,
    borderColor: colors.B05,
    borderRadius: radius.max,
    backgroundColor: colors.W01,
  },
  caption: { flexShrink: 1 },
}));
