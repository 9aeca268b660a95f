/*
 * Draws the captions for the asset's name and its price change at opposite ends of one row,
 * without props or state.
 */
import { View } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/** Above a list of movers. */
export function ColumnCaptions() {
  const styles = useStyles();
  const { asset_name, price_change } = useActTranslations().top_movers_screen;
  // The caption itself serves as the key, so the two texts must differ in each language.
  return (
    <View style={styles.row}>
      {[asset_name, price_change].map((caption) => (
        <ZUITextView key={caption} variant="Caption1-Reg" color="B03">
          {caption}
        </ZUITextView>
      ))}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingTop: spacing.s4 },
}));
