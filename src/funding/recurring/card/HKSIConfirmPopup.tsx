import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const testIds = addPackage({ POP_UP_DESCRIPTION: 'popup_description' });

interface HKSIConfirmPopupProps {
  /** What is about to happen. */
  message: string;
  onConfirm: () => void;
  onCancel: () => void;
}

/** What a sheet holds that asks before a recurring transfer is paused, resumed or skipped. */
export function HKSIConfirmPopup({ message, onConfirm, onCancel }: HKSIConfirmPopupProps) {
  const styles = useStyles();
  const { general } = useTranslations();
  return (
    <View style={styles.content}>
      <ZUITextView variant="Body2-Reg" testID={testIds.POP_UP_DESCRIPTION}>
        {message}
      </ZUITextView>
      <View style={styles.buttons}>
        <ZUIButton
          uppercase
          size="medium"
          variant="outlined"
          containerStyle={styles.button}
          onPress={onCancel}
        >
          {general.dismiss_cta}
        </ZUIButton>
        <ZUIButton uppercase size="medium" containerStyle={styles.button} onPress={onConfirm}>
          {general.confirm_cta}
        </ZUIButton>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { gap: spacing.s6 },
  buttons: { flexDirection: 'row', gap: spacing.s2 },
  button: { flex: 1 },
}));
