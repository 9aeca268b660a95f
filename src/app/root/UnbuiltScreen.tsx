import { useRoute } from '@react-navigation/native';
import { View } from 'react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { EmptyDrawing } from '@/assets/vectors/EmptyDrawing';
import { useTranslations } from '@/localisation/context';
import { ZelButton } from '@/ui/press/ZelButton';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

/** Stands in for screens that this version doesn't have yet. */
export function UnbuiltScreen() {
  const { name } = useRoute();
  const styles = useStyles();
  const texts = useTranslations().unbuilt_screen;
  return (
    <View style={styles.page} testID={`unbuilt_${name}`}>
      <EmptyDrawing />
      <TextView variant="Title-Regular-Lg" role="heading" style={styles.centred}>
        {texts.title}
      </TextView>
      <TextView color="materialOnSurfaceVariant" style={styles.centred}>
        {texts.description}
      </TextView>
      {navigationRef.canGoBack() && (
        <ZelButton variant="secondary" onPress={() => navigationRef.goBack()}>
          {texts.back_cta}
        </ZelButton>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s4,
    padding: spacing.s6,
    backgroundColor: colors.G01,
  },
  centred: { textAlign: 'center' },
}));
