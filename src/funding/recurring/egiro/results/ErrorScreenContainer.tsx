import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ErrorDrawing } from '@/assets/vectors/ErrorDrawing';
import { Clock } from '@/forms-charts/icons/Clock';
import { ZelButton } from '@/ui/press/ZelButton';
import { TextView } from '@/ui/text/TextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

interface ErrorScreenContainerProps {
  title: string;
  description: string;
  primaryButtonText: string;
  onPrimaryButtonPress: () => void;
  secondaryButtonText?: string;
  onSecondaryButtonPress?: () => void;
  tone?: 'error' | 'pending';
  contentStyle?: StyleProp<ViewStyle>;
}

/** A whole page that says what didn't work, or hasn't yet, and what to do instead. */
export function ErrorScreenContainer({
  title,
  description,
  primaryButtonText,
  onPrimaryButtonPress,
  secondaryButtonText,
  onSecondaryButtonPress,
  tone = 'error',
  contentStyle,
}: ErrorScreenContainerProps) {
  const styles = useStyles();
  const { colors, spacing } = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom + spacing.s4 }]}>
      <ScrollView contentContainerStyle={[styles.content, contentStyle]}>
        {tone === 'pending' ? (
          <View style={styles.disc}>
            <Clock width={48} color={colors.secondaryOnContainer} />
          </View>
        ) : (
          <ErrorDrawing />
        )}
        <TextView variant="Title-Bolder-Lg" role="heading" style={styles.centred}>
          {title}
        </TextView>
        <TextView color="materialOnSurfaceVariant" style={styles.centred}>
          {description}
        </TextView>
      </ScrollView>
      <ZelButton size="large" onPress={onPrimaryButtonPress}>
        {primaryButtonText}
      </ZelButton>
      {!!secondaryButtonText && (
        <ZelButton size="large" variant="tertiary" onPress={onSecondaryButtonPress}>
          {secondaryButtonText}
        </ZelButton>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: {
    flex: 1,
    gap: spacing.s2,
    paddingHorizontal: spacing.s4,
    backgroundColor: colors.materialSurface,
  },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s4,
    padding: spacing.s4,
  },
  disc: { padding: spacing.s6, borderRadius: 48, backgroundColor: colors.secondaryContainer },
  centred: { textAlign: 'center' },
}));
