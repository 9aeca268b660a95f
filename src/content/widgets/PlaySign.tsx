import { View } from 'react-native';

import { surfaces } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

import { WidgetIcon } from './WidgetIcon';

/** Lies over a video's picture. The icon's triangle is a hole, through which the disc behind it shows. */
export function PlaySign({ size }: { size: number }) {
  const styles = useStyles();
  return (
    <View pointerEvents="none" style={styles.picture}>
      <View style={styles.disc}>
        <WidgetIcon name="video" size={size} color="etcWhiteFixed" />
      </View>
    </View>
  );
}

const useStyles = makeStyles(() => ({
  picture: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: { borderRadius: 100, backgroundColor: surfaces.header.dark },
}));
