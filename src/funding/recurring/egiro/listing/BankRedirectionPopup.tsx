import { View } from 'react-native';

import { IconContainer } from '@/forms-charts/icons/IconContainer';
import { bankLogo } from '@/funding/recurring/egiro/bankLogo';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { ZelBottomSheetModal } from '@/ui/modals/ZelBottomSheetModal';
import { ZelButton } from '@/ui/press/ZelButton';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { bankRedirectionPopupTestIDs as ids } from './testIds';

interface BankRedirectionPopupProps {
  bankName: string;
  /** Address of the bank's logo. */
  icon: string;
  isVisible: boolean;
  onPopupDismiss: () => void;
}

/** Stands while the customer is handed to their bank. */
export function BankRedirectionPopup({
  bankName,
  icon,
  isVisible,
  onPopupDismiss,
}: BankRedirectionPopupProps) {
  const styles = useStyles();
  const { link_bank_account_screen: texts, general } = useTranslations();
  return (
    <ZelBottomSheetModal
      isVisible={isVisible}
      title={interpolate(texts.redirecting_to_bank_text, { bankName })}
      titleTextVariant="Title-Bolder-Lg"
      showCloseBtn={false}
      onDismiss={onPopupDismiss}
    >
      <View style={styles.body} testID={ids.CONTAINER}>
        <IconContainer icon={bankLogo(icon)} size={60} iconSize={44} testID={ids.BANK_ICON} />
        <TextView style={styles.text} testID={ids.SETUP_TEXT}>
          {texts.complete_setup_text}
        </TextView>
      </View>
      <ZelButton size="large" type="inverse" onPress={onPopupDismiss} testID={ids.DISMISS_BUTTON}>
        {general.dismiss_cta}
      </ZelButton>
    </ZelBottomSheetModal>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  body: { alignItems: 'center', gap: spacing.s3, paddingBottom: spacing.s6 },
  text: { textAlign: 'center' },
}));
