import { View } from 'react-native';

import { EmptyDrawing } from '@/assets/vectors/EmptyDrawing';
import { ZelButton } from '@/ui/press/ZelButton';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface DeadEndProps {
  title: string;
  description: string;
  back?: { text: string; leave: () => void };
  testID?: string;
}

/** A page that says why there is nothing here. */
export function DeadEnd({ title, description, back, testID }: DeadEndProps) {
  const styles = useStyles();
  return (
    <View style={styles.page} testID={testID}>
      <EmptyDrawing />
      <TextView variant="Title-Regular-Lg" role="heading" style={styles.centred}>
        {title}
      </TextView>
      <TextView color="materialOnSurfaceVariant" style={styles.centred}>
        {description}
      </TextView>
      {back && (
        <ZelButton variant="secondary" onPress={back.leave}>
          {back.text}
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
