/*
 * Draws an icon centred in a rounded, coloured square, as used by the category rows and the steps
 * of the intro.
 */
import { View } from 'react-native';

import type { IconComponent } from '@/forms-charts/icons/createIcon';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { makeStyles } from '@/ui/theme/useTheme';

/** The icon at the start of a row. */
export function IconTile({ icon }: { icon: IconComponent }) {
  const styles = useStyles();
  return (
    <View style={styles.tile}>
      <ZUIIcon source={icon} size={20} color="primaryOnContainer" />
    </View>
  );
}

/**
 * Width and height share one value, which keeps the tile square and lets the texts beside it start
 * at the same edge in each row.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  tile: {
    width: spacing.s10,
    height: spacing.s10,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.m,
    backgroundColor: colors.primaryContainer,
  },
}));
