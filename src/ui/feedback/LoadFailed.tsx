import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ErrorDrawing } from '@/assets/vectors/ErrorDrawing';
import { useTranslations } from '@/localisation/context';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { Announced } from './Announced';

interface LoadFailedProps {
  onRetry: () => void;
  /** For a section or a list's footer: one line and a link, where a page has a picture and a button. */
  compact?: boolean;
  /** In place of "We couldn’t load this." */
  message?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Stands where something couldn't be loaded. The page around it keeps its bar, and so its way back. */
export function LoadFailed({ onRetry, compact = false, message, style, testID }: LoadFailedProps) {
  const styles = useStyles();
  const texts = useTranslations().load_failed;
  const text = message ?? texts.description_text;

  if (compact)
    return (
      <View testID={testID} style={[styles.section, style]}>
        <Announced>
          <ZUITextView variant="Body2-Reg" style={styles.centred}>
            {text}
          </ZUITextView>
        </Announced>
        <ZUITextButton onPress={() => onRetry()}>{texts.retry_cta}</ZUITextButton>
      </View>
    );
  return (
    <View testID={testID} style={[styles.page, style]}>
      <ErrorDrawing height={136} />
      <Announced>
        <View accessible style={styles.words}>
          <ZUITextView variant="Sub2-Semi" style={styles.centred}>
            {texts.caption}
          </ZUITextView>
          <ZUITextView variant="Body2-Reg" style={styles.centred}>
            {text}
          </ZUITextView>
        </View>
      </Announced>
      <ZUIButton size="large" containerStyle={styles.button} onPress={() => onRetry()}>
        {texts.retry_cta}
      </ZUIButton>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s6,
    paddingHorizontal: spacing.s6,
    paddingVertical: spacing.s16,
  },
  section: { alignItems: 'center', gap: spacing.s1, padding: spacing.s4 },
  words: { gap: spacing.s2 },
  centred: { textAlign: 'center' },
  button: { minWidth: 200 },
}));
