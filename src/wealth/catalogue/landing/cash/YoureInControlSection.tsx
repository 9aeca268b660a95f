import { StyleSheet, View } from 'react-native';

import { createDrawing } from '@/assets/vectors/createDrawing';
import { useTranslations } from '@/localisation/context';
import { AppText } from '@/ui/text/AppText';
import { spacing } from '@/ui/theme/appTheme';
import { legacyColors } from '@/ui/theme/legacyColors';

/** A ship's wheel. */
const WheelDrawing = createDrawing(
  [140, 54, 14],
  [
    ['M100 48v88M56 92h88M69 61l62 62M131 61l-62 62', 'primaryOnContainer', 5],
    ['M100 62a30 30 0 0 0 0 60', 'B08', 9],
    ['M100 62a30 30 0 0 1 0 60', 'primaryPrimary', 9],
    ['M100 92v.1', 'primaryPrimary', 20],
    ['M100 92v.1', 'primaryContainerLow', 7],
  ],
);

export function YoureInControl() {
  const texts = useTranslations().landingPages.plova;
  return (
    <View style={styles.section}>
      <AppText role="heading" variant="headline4" color={legacyColors.LIGHT_NAVY} centered>
        {texts.youreInControlTitle}
      </AppText>
      <AppText variant="body2" color="N.14" centered>
        {texts.in_control_text}
      </AppText>
      <WheelDrawing width="100%" height={157} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: spacing.s, padding: spacing.xxxxl, backgroundColor: legacyColors.WHITE },
});
