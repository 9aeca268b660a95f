import { View } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { ToolTipButton } from '@/ui/press/ToolTipButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface RateBadgeProps {
  rate: string;
  onTooltipPress: () => void;
  ids: Record<'FX_CONTAINER' | 'RATE_TEXT' | 'FX_TOOLTIP', string>;
}

/** The rate in short, with the icon that explains it. */
export function RateBadge({ rate, onTooltipPress, ids }: RateBadgeProps) {
  const styles = useStyles();
  const texts = useActTranslations().convert_currency_screen;
  return (
    <View testID={ids.FX_CONTAINER} style={styles.badge}>
      <ZUITextView variant="Caption1-Semi" testID={ids.RATE_TEXT}>
        {rate}
      </ZUITextView>
      <ToolTipButton
        aria-label={texts.rate_text}
        testID={ids.FX_TOOLTIP}
        onPress={onTooltipPress}
      />
    </View>
  );
}

const useStyles = makeStyles(({ colors, fonts, spacing }) => ({
  badge: {
    alignSelf: 'center',
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    paddingHorizontal: spacing.s3,
    borderRadius: 16,
    backgroundColor: colors.B06,
    ...fonts.figures,
  },
}));
