/*
 * Lays out a column of features, each row with a caption over a description and an icon beside
 * them. Texts and icons come as two separate lists matched by index alone, so reordering one means
 * reordering the other.
 */
import { View } from 'react-native';

import { type IconSource, ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

export interface Feature {
  caption: string;
  description: string;
}

interface FeatureListProps {
  features: readonly Feature[];
  /** By the feature's place; there may be fewer. */
  icons: readonly IconSource[];
  /**
   * Each row gets the same caption and description ids, so a query by one of them finds as many
   * elements as there are features.
   */
  testIDs?: { list: string; caption: string; description: string };
}

/** What speaks for a product line, point by point. */
export function FeatureList({ features, icons, testIDs }: FeatureListProps) {
  const styles = useStyles();
  // The caption is the React key and has to be unique within the list. With three features and two
  // icons, the third row keeps an empty column 32 wide, so its texts still line up with those
  // above.
  return (
    <View testID={testIDs?.list} style={styles.list}>
      {features.map(({ caption, description }, place) => (
        <View key={caption} style={styles.row}>
          <View style={styles.icon}>
            {icons[place] && <ZUIIcon source={icons[place]} size={32} color="primaryOnContainer" />}
          </View>
          <View style={styles.texts}>
            <ZUITextView variant="Label3-Wide" testID={testIDs?.caption}>
              {caption}
            </ZUITextView>
            <ZUITextView variant="Caption1-Reg" color="B03" testID={testIDs?.description}>
              {description}
            </ZUITextView>
          </View>
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  list: { gap: spacing.s6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s4 },
  icon: { width: 32 },
  texts: { flex: 1, gap: spacing.s1 },
}));
