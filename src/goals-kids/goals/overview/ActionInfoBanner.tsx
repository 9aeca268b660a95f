/*
 * Shows a line of advice in a tinted box and, if there is something to do about it, a small button
 * beneath. ProgressInfoBanner passes its info and action through to here.
 */
import { View } from 'react-native';

import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface ActionInfoBannerProps {
  info: string;
  /** Empty: there is nothing to do. */
  btnText: string;
  /**
   * Whether the button shows depends on btnText alone, so a caller that gives a text should give
   * this as well.
   */
  onPress?: () => void;
}

/** What the customer should know, and what they could do about it. */
export function ActionInfoBanner({ info, btnText, onPress }: ActionInfoBannerProps) {
  const styles = useStyles();
  return (
    <View style={styles.box}>
      <ZUITextView variant="Caption1-Reg" color="B02">
        {info}
      </ZUITextView>
      {btnText !== '' && (
        <ZUIButton uppercase size="small" containerStyle={styles.button} onPress={onPress}>
          {btnText}
        </ZUIButton>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  box: {
    gap: spacing.s3,
    padding: spacing.s3,
    borderRadius: radius.l,
    backgroundColor: colors.B06,
  },
  button: { alignSelf: 'flex-start' },
}));
