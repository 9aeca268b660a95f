/*
 * Shows a round portrait with a name and a designation beside it. When there is no image address,
 * a team icon takes the portrait's place in a circle of the same size, so the texts don't shift.
 */
import { View } from 'react-native';

import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import * as people from '@/forms-charts/icons/phosphor/users-three';
import { AppImage } from '@/ui/images/AppImage';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { makeStyles } from '@/ui/theme/useTheme';
import { SummaryText } from '@/wealth/create/summary/SummaryText';

/**
 * Created once at module level. Made during a render, it would be a new component type each time,
 * and React would remount the icon.
 */
const Team = createIcon(people.regular, phosphor);
const SIZE = 64;

/**
 * Everything is optional: a missing name or designation leaves its line without text, and the row
 * still renders.
 */
interface PersonProps {
  name?: string;
  designation?: string;
  /** Without it, a picture that stands for the team. */
  imageUrl?: string;
}

export function Person({ name, designation, imageUrl }: PersonProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      {imageUrl ? (
        <AppImage source={{ uri: imageUrl }} style={styles.portrait} />
      ) : (
        <View style={styles.portrait}>
          <ZUIIcon source={Team} size={32} color="primaryOnContainer" />
        </View>
      )}
      <View style={styles.texts}>
        <SummaryText variant="subtitle3">{name}</SummaryText>
        <SummaryText variant="caption1" color="B03">
          {designation}
        </SummaryText>
      </View>
    </View>
  );
}

/**
 * Image and fallback share `portrait`. Its radius of 64 / 2 = 32 makes the circle, and its
 * centring places the icon. `texts` takes the remaining width, so long names wrap.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  portrait: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    backgroundColor: colors.primaryContainer,
  },
  texts: { flex: 1 },
}));
