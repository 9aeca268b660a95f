import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { useActTranslations } from '@/localisation/context';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

const WAVE = 'M0 46C40 46 56 28 96 30S160 48 204 34S268 14 300 18S344 12 360 6V58H0Z';

/** Stands where there is no line to draw. */
export function GraphPlaceholder() {
  const { colors } = useTheme();
  const styles = useStyles();
  const texts = useActTranslations().portfolio_screen;
  return (
    <View style={styles.box}>
      <View aria-hidden style={styles.wave}>
        <Svg width="100%" height={58} viewBox="0 0 360 58" preserveAspectRatio="none">
          <Path d={WAVE} fill={colors.primaryContainer} />
        </Svg>
      </View>
      <ZUITextView variant="Sub3-Semi">{texts.graph_placeholder_heading}</ZUITextView>
      <ZUITextView variant="Caption1-Reg" color="B03" style={styles.text}>
        {texts.graph_placeholder_text}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  box: {
    minHeight: 146,
    alignItems: 'center',
    gap: spacing.s1,
    padding: spacing.s6,
    borderRadius: radius.m,
    backgroundColor: colors.primaryContainerLow,
    overflow: 'hidden',
  },
  wave: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  text: { textAlign: 'center' },
}));
