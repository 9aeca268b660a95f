/*
 * Fills the place of the list with a drawing, a heading and a line of text, centred in a column.
 * The caller supplies the drawing and both texts, so the view knows nothing about conversions. Its
 * test IDs are kept in this module and not exported.
 */
import { View } from 'react-native';

import { type IconSource, ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const testIDs = addPackage({
  EMPTY_CONTAINER: 'container',
  IMAGE: 'image',
  TITLE: 'title',
  DESC: 'description',
});

/**
 * The history container spreads its translated texts into these props, so title and description
 * must keep the names used in the translations.
 */
interface EmptyViewProps {
  imgSrc: IconSource;
  title: string;
  description: string;
}

/** In place of a history that has no entries yet. */
export function EmptyView({ imgSrc, title, description }: EmptyViewProps) {
  const styles = useStyles();
  return (
    <View testID={testIDs.EMPTY_CONTAINER} style={styles.column}>
      <ZUIIcon source={imgSrc} width={146} height={160} testID={testIDs.IMAGE} />
      <ZUITextView role="heading" variant="Price4-Reg" color="B02" testID={testIDs.TITLE}>
        {title}
      </ZUITextView>
      <ZUITextView variant="Body2-Reg" color="B03" style={styles.centred} testID={testIDs.DESC}>
        {description}
      </ZUITextView>
    </View>
  );
}

/**
 * The top margin is fixed, so the column does not centre itself vertically in the space it gets.
 */
const useStyles = makeStyles(({ spacing }) => ({
  column: { alignItems: 'center', gap: spacing.s2, marginTop: 132, paddingHorizontal: spacing.s10 },
  centred: { textAlign: 'center' },
}));
