import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { AppText } from '@/ui/text/AppText';
import { spacing } from '@/ui/theme/appTheme';
import { legacyColors } from '@/ui/theme/legacyColors';

import { MixPicture } from './MixPicture';

/** Shows what making a mix looks like. */
export function OvraSelect({ playGIF }: { playGIF: boolean }) {
  const { ovraSelect } = useTranslations().landingPages.customPage;
  return (
    <View style={styles.section}>
      <AppText
        role="heading"
        variant="headline3"
        font="secondary"
        color="N.15"
        centered
        style={styles.headline}
      >
        {ovraSelect}
      </AppText>
      <MixPicture isPlaying={playGIF} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: {
    alignItems: 'center',
    gap: spacing.xxl,
    paddingTop: 64,
    paddingBottom: spacing.xxxxl,
    backgroundColor: legacyColors.WHITE_EIGHT,
  },
  headline: { marginHorizontal: spacing.l, fontSize: 32, lineHeight: 42 },
});
