import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { interpolateOrPlain } from '@/localisation/interpolate';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const testIDs = { CONTAINER: 'quick_tip', DESCRIPTION: 'quick_tip_description' };

interface QuickTipBannerProps {
  title?: string;
  /** What stands in `<highlight>` stands out. */
  description: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function QuickTipBanner({
  title,
  description,
  style,
  testID = testIDs.CONTAINER,
}: QuickTipBannerProps) {
  const styles = useStyles();
  const { quick_tip_caption } = useActTranslations().goal_based_investing.cards.horizon;
  const highlight = <ZUITextView variant="Caption1-Semi" color="B07" />;
  return (
    <View testID={testID} style={[styles.box, style]}>
      <ZUITextView variant="Caption1-Semi">{title ?? quick_tip_caption}</ZUITextView>
      <ZUITextView variant="Caption1-Reg" color="B03" testID={testIDs.DESCRIPTION}>
        {interpolateOrPlain(description, {}, { highlight })}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  box: {
    gap: spacing.s1,
    padding: spacing.s3,
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.primaryOutlineVariant,
    backgroundColor: colors.primaryContainerLow,
  },
}));
