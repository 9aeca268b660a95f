import { View } from 'react-native';

import { ErrorDrawing } from '@/assets/vectors/ErrorDrawing';
import { useTranslations } from '@/localisation/context';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { ZUIModal } from './ZUIModal';

interface FailurePopupProps {
  isVisible: boolean;
  text: string;
  onDismiss: () => void;
}

/** Says that something failed, below a picture. */
export function FailurePopup({ isVisible, text, onDismiss }: FailurePopupProps) {
  const { okay_cta: okay } = useTranslations().general;
  const styles = useStyles();
  return (
    <ZUIModal isVisible={isVisible} showTitleBar={false} label={text} onDismiss={onDismiss}>
      <View style={styles.content}>
        <ErrorDrawing />
        <ZUITextView variant="Sub2-Semi" color="B01" style={styles.text}>
          {text}
        </ZUITextView>
      </View>
      <ZUIButton onPress={onDismiss}>{okay}</ZUIButton>
    </ZUIModal>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { alignItems: 'center', gap: spacing.s4, marginBottom: spacing.s6 },
  text: { textAlign: 'center' },
}));
