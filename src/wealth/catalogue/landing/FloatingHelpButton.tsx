import { type StyleProp, View, type ViewStyle } from 'react-native';

import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular } from '@/forms-charts/icons/phosphor/headset';
import { useTranslations } from '@/localisation/context';
import { AnimatedRipple, type PressHandler } from '@/ui/press/AnimatedRipple';
import { REM } from '@/ui/surfaces/OverviewCardWrapper';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { HELP_BTN_TEST_ID } from '@/ui/testIds';
import { makeStyles } from '@/ui/theme/useTheme';

interface FloatingHelpButtonProps {
  /** Of the ripple. */
  theme?: 'light' | 'dark';
  onPress: PressHandler;
  /** "above-button" leaves room for the screen's bottom button. */
  variant?: 'default' | 'above-button';
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

const icon_help = createIcon(regular, phosphor);

/** Floats over the bottom right corner of a screen. */
export function FloatingHelpButton({
  theme = 'dark',
  onPress,
  variant = 'default',
  testID = HELP_BTN_TEST_ID,
  style,
}: FloatingHelpButtonProps) {
  const styles = useStyles();
  const { kit } = useTranslations();
  return (
    <View style={[styles.corner, style, variant === 'above-button' && styles.aboveButton]}>
      <AnimatedRipple
        role="button"
        aria-label={kit.help_cta}
        borderless
        centreRipple
        rippleRadius={45}
        variant={theme}
        testID={testID}
        onPress={onPress}
        style={styles.button}
      >
        <View style={styles.disc}>
          <ZUIIcon source={icon_help} size={26 * REM} color="W01" />
        </View>
      </AnimatedRipple>
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, shadows }) => ({
  corner: { position: 'absolute', right: 13 * REM, bottom: 13 * REM, zIndex: 10 },
  aboveButton: { bottom: 85 },
  button: { width: 74 * REM, height: 74 * REM, padding: 10 * REM },
  disc: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.max,
    backgroundColor: colors.B07,
    boxShadow: shadows[3],
  },
}));
