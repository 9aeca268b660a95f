import { useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import type { ActEditAccountDetailsParams } from '@/settings/account/contact-details/ActEditAccountDetails';
import { VerifyIdentityPopup } from '@/shared/verification/VerifyIdentityPopup';
import { useAppSelector } from '@/store/hooks';
import { getDisplayMobileNumber, selectUserEmail } from '@/store/user/selectors';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { ZUITextView } from '@/ui/text/ZUITextView';

import { ContactCardRow } from './ContactCardRow';
import { testIds } from './testIds';
import { useCardStyles } from './useCardStyles';

type Kind = ActEditAccountDetailsParams['contact'];

/** The sheet leaves first. */
const EDIT_DELAY = 100;

/** Address and number. Whoever wants to change one shows first who they are. */
export function ContactCard() {
  const navigation = useAppNavigation();
  const { contact_card, contact_form, general } = useTranslations();
  const styles = useCardStyles();
  const email = useAppSelector(selectUserEmail);
  const mobile = useAppSelector(getDisplayMobileNumber);
  const [isSheetOpen, setSheetOpen] = useState(false);
  const [contact, setContact] = useState<Kind>('email');
  const [edit, setEdit] = useState<ActEditAccountDetailsParams>();

  useEffect(() => {
    if (!edit) return;
    const timer = setTimeout(() => {
      setEdit(undefined);
      navigation.navigate(ActRoutes.EDIT_ACCOUNT_DETAILS, edit);
    }, EDIT_DELAY);
    return () => clearTimeout(timer);
  }, [edit, navigation]);

  const handleEditContact = (kind: Kind) => {
    setContact(kind);
    setSheetOpen(true);
  };
  const navigateToEdit = (proof?: { access_token?: string }) => {
    Keyboard.dismiss();
    setSheetOpen(false);
    setEdit({ contact, token: proof?.access_token });
  };
  return (
    <View>
      <ZUITextView
        upperCase
        role="heading"
        variant="Label4-Wide"
        color="B03"
        testID={testIds.CONTACT_CARD_HEADING}
        style={styles.heading}
      >
        {contact_card.heading}
      </ZUITextView>
      <View style={styles.card}>
        <ContactCardRow
          showDivider
          data={{
            label: contact_card.email,
            value: email,
            editText: contact_form.edit_email_cta,
            testID: testIds.EMAIL_CONTACT,
            onPress: () => handleEditContact('email'),
          }}
        />
        <ContactCardRow
          showDivider={false}
          data={{
            label: contact_card.mobile,
            value: mobile,
            editText: contact_form.edit_mobile_cta,
            testID: testIds.MOBILE_CONTACT,
            onPress: () => handleEditContact('mobile'),
          }}
        />
      </View>
      <ZUIBottomSheet
        avoidKeyboard
        isVisible={isSheetOpen}
        title={general.otp_section.verify_its_you_caption}
        onDismiss={() => setSheetOpen(false)}
      >
        <VerifyIdentityPopup onSuccess={navigateToEdit} />
      </ZUIBottomSheet>
    </View>
  );
}
