import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { AppImage } from '@/ui/images/AppImage';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { lightTheme, makeStyles } from '@/ui/theme/useTheme';

const testIds = addPackage({
  CONTAINER: 'collection_card',
  NAME: 'collection_name',
  COUNT: 'collection_count',
});

const VEIL = ['rgba(0, 0, 0, 0.7)', 'rgba(0, 0, 0, 0)'] as const;

interface CollectionCardProps {
  bgImage: string;
  name: string;
  tickerCount?: number;
  onPress: () => void;
  testID?: string;
}

export function CollectionCard({
  bgImage,
  name,
  tickerCount,
  onPress,
  testID = testIds.CONTAINER,
}: CollectionCardProps) {
  const styles = useStyles();
  const texts = useActTranslations().stock_details_screen;
  if (!tickerCount) return null;
  return (
    <AnimatedRipple
      role="link"
      aria-label={undefined}
      testID={testID}
      style={styles.card}
      onPress={onPress}
    >
      <AppImage source={{ uri: bgImage }} style={[StyleSheet.absoluteFill, styles.picture]} />
      <LinearGradient
        colors={VEIL}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
      <ZUITextView
        variant="Caption2-Semi"
        upperCase
        numberOfLines={2}
        testID={testIds.NAME}
        style={styles.text}
      >
        {name}
      </ZUITextView>
      <ZUITextView variant="Caption2-Reg" testID={testIds.COUNT} style={styles.text}>
        {interpolate(texts.collection_count_text, { count: tickerCount })}
      </ZUITextView>
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ colors, growLength, radius, spacing }) => ({
  card: {
    width: growLength(100),
    minHeight: 58,
    justifyContent: 'space-between',
    overflow: 'hidden',
    paddingHorizontal: 6,
    paddingVertical: spacing.s1,
    borderRadius: radius.s,
    backgroundColor: colors.header,
  },
  picture: { opacity: 0.45 },
  text: { color: lightTheme.colors.W01 },
}));
