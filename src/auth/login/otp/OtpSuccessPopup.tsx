import { View } from 'react-native';

import { Check } from '@/forms-charts/icons/Check';
import { ZUIModal } from '@/ui/modals/ZUIModal';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface OtpSuccessPopupProps {
  isVisible: boolean;
  text: string;
  testID?: string;
}

/** Says that a code was right, while the next step begins. */
export function OtpSuccessPopup({ isVisible, text, testID }: OtpSuccessPopupProps) {
  const styles = useStyles();
  return (
    <ZUIModal isVisible={isVisible} showTitleBar={false} label={text} testID={testID}>
      <View style={styles.content}>
        <ZUITextView variant="Sub2-Semi" color="B01" style={styles.text}>
          {text}
        </ZUITextView>
        <ZUIIcon source={Check} size={40} color="GR02" />
      </View>
    </ZUIModal>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { alignItems: 'center', gap: spacing.s4 },
  text: { textAlign: 'center' },
}));
