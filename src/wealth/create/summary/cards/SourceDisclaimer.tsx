/*
 * Renders a centred small print line, by default the common source text, with an optional plus
 * icon before it. The icon and the text share one colour, chosen by whether the surroundings are
 * dark.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Plus } from '@/forms-charts/icons/Plus';
import { useTranslations } from '@/localisation/context';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { AppText } from '@/ui/text/AppText';
import { getColor } from '@/ui/theme/appTheme';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

interface SourceDisclaimerProps {
  /** In place of the common text. */
  children?: ReactNode;
  isThemeDark?: boolean;
  /**
   * On unless turned off.
   */
  showIcon?: boolean;
}

/** Where the figures above come from. */
export function SourceDisclaimer({
  children,
  isThemeDark,
  showIcon = true,
}: SourceDisclaimerProps) {
  const styles = useStyles();
  const { isDark } = useTheme();
  const texts = useTranslations().portfolioData.common;
  // Either sign of darkness is enough: the prop can darken a light screen's line, but passing
  // false doesn't lighten it under a dark theme.
  const color = getColor(isThemeDark || isDark ? 'BT.4' : 'B.3');
  return (
    <View style={styles.row}>
      {showIcon && <ZUIIcon source={Plus} size={8} color={color} />}
      <AppText variant="caption1" color={color} centered style={styles.text}>
        {children ?? texts.sourceTextCommon}
      </AppText>
    </View>
  );
}

/**
 * `flexShrink` lets a long text wrap next to the icon and not run past the row.
 */
const useStyles = makeStyles(({ spacing }) => ({
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: spacing.s1,
    marginVertical: spacing.s3,
  },
  text: { flexShrink: 1 },
}));
