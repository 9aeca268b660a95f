import { useCallback } from 'react';
import { View } from 'react-native';

import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { Announced } from './Announced';
import { Loader } from './Loader';

interface FullScreenLoaderProps {
  title?: string;
  description?: string;
  /** Takes the phone's back button. */
  handleBackPress?: () => void;
}

/** A page that says what the customer waits for. */
export function FullScreenLoader({ title, description, handleBackPress }: FullScreenLoaderProps) {
  const styles = useStyles();
  const goBack = useCallback(() => {
    handleBackPress?.();
    return handleBackPress !== undefined;
  }, [handleBackPress]);
  useBackHandler(goBack);
  return (
    <View style={styles.page}>
      <Loader style={styles.loader} />
      <Announced>
        <View style={styles.texts}>
          <ZUITextView
            variant="Title-Bolder-Lg"
            color="materialOnSurfaceVariant"
            style={styles.text}
          >
            {title}
          </ZUITextView>
          <ZUITextView
            variant="Body-Regular-Md"
            color="materialOnSurfaceVariant"
            style={styles.text}
          >
            {description}
          </ZUITextView>
        </View>
      </Announced>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.etcBackground,
  },
  loader: { flexGrow: 0, maxHeight: 80, marginBottom: spacing.s3 },
  texts: { gap: spacing.s1, paddingHorizontal: spacing.s4 },
  text: { textAlign: 'center' },
}));
