/*
 * Shows a sheet with a question and two buttons, one that opens an email to support and one that
 * says nothing has changed. Both set the same seen flag in the store. The component keeps no state
 * of its own: the parent derives isVisible from that flag, so setting it is what closes the sheet.
 */
import { View } from 'react-native';

import { useLocale } from '@/localisation/context';
import { openURL } from '@/services/openURL';
import { useAppDispatch } from '@/store/hooks';
import { setHasSeenRiskTolerancePopup } from '@/store/user/slice';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { ReviewSheet } from './ReviewSheet';

/** Asks whether what the customer told about themselves still holds. */
export function RiskTolerancePopUp({ isVisible }: { isVisible: boolean }) {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const { strings, countryConstants } = useLocale();
  const texts = strings.riskTolerance;
  // Once the flag is set useDueReview no longer answers 'risk', and a maturing portfolio, if there
  // is one, gets its turn.
  const close = () => dispatch(setHasSeenRiskTolerancePopup(true));
  const contactSupport = () => {
    // The flag is set before the mail link opens, so the question is settled whatever becomes of
    // the link.
    close();
    return openURL(countryConstants.SUPPORT_EMAIL_LINK);
  };
  // No onClose is passed, which leaves the two buttons as the way on.
  return (
    <ReviewSheet isVisible={isVisible} title={texts.title}>
      <ZUITextView variant="Body2-Reg" color="B03">
        {`${texts.para1} ${countryConstants.SUPPORT_EMAIL}`}
      </ZUITextView>
      <View style={styles.buttons}>
        <ZUIButton
          size="medium"
          variant="outlined"
          containerStyle={styles.button}
          onPress={contactSupport}
        >
          {texts.willContact}
        </ZUIButton>
        <ZUIButton size="medium" containerStyle={styles.button} onPress={close}>
          {texts.noChangeButton}
        </ZUIButton>
      </View>
    </ReviewSheet>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  buttons: { flexDirection: 'row', gap: spacing.s2, marginTop: spacing.s4 },
  button: { flex: 1, minWidth: 0 },
}));
