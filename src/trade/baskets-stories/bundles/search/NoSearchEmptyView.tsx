import { type StyleProp, View, type ViewStyle } from 'react-native';

import { NoResultsDrawing } from '@/assets/vectors/NoResultsDrawing';
import { useActTranslations } from '@/localisation/context';
import { Announced } from '@/ui/feedback/Announced';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

export function NoSearchEmptyView({ style }: { style?: StyleProp<ViewStyle> }) {
  const styles = useStyles();
  const texts = useActTranslations().bundle_search_screen.empty_view;
  return (
    <Announced>
      <View style={[styles.view, style]}>
        <NoResultsDrawing />
        <TextView role="heading" variant="Title-Bolder-Lg" style={styles.text}>
          {texts.no_stocks_caption}
        </TextView>
        <TextView color="materialOnSurfaceVariant" style={styles.text}>
          {texts.no_stocks_sub_text}
        </TextView>
      </View>
    </Announced>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  view: { alignItems: 'center', gap: spacing.s2, padding: spacing.s4, paddingTop: spacing.s16 },
  text: { textAlign: 'center' },
}));
