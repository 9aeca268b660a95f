/*
 * The government's details are laid out in rows, with the first and last name as the only fields
 * to fill in. useReview supplies the details and does the sending, and useDetailTexts puts them
 * into words. The typed names live here, are edited through NameSection and go out trimmed with
 * sendData. The pencil opens a sheet in which the customer can give these details up for typed
 * ones.
 */
import { useState } from 'react';

import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as eye } from '@/forms-charts/icons/phosphor/eye';
import { regular as eyeSlash } from '@/forms-charts/icons/phosphor/eye-slash';
import { regular as pencil } from '@/forms-charts/icons/phosphor/pencil-simple';
import { useTranslations } from '@/localisation/context';
import type { StepProps } from '@/onboarding/flow/step';
import { QuestionSheet } from '@/onboarding/identity/my-info/QuestionSheet';
import { SectionHeader } from '@/onboarding/identity/my-info/SectionHeader';
import { SingpassBanner } from '@/onboarding/identity/my-info/SignpassBanner';
import { useAppSelector } from '@/store/hooks';
import { getProfile } from '@/store/user/selectors';
import { RowWrapper } from '@/ui/surfaces/RowWrapper';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { KeyboardHandledScrollView } from '@/ui/wrappers/KeyboardHandledScrollView';

import { getNameError, NameSection } from './NameSection';
import { useDetailTexts } from './useDetailTexts';
import { useReview } from './useReview';

/**
 * Made once, outside the component: a component type created during a render would be new each
 * time, and React would mount it afresh.
 */
const Eye = createIcon(eye, phosphor);
const EyeSlash = createIcon(eyeSlash, phosphor);
const Pencil = createIcon(pencil, phosphor);

/** The last four are what people check. */
const mask = (number = '') => number.slice(-4).padStart(number.length, '•');

/** What the government has given, for the customer to confirm. */
export function IdentityAndResidenceContainer({ navigateToKYCScreen, footer: Footer }: StepProps) {
  const { general, my_info, personal_detail_screen: texts, edit_my_info_popup } = useTranslations();
  const styles = useStyles();
  const review = useReview(navigateToKYCScreen);
  const { userDetails } = review;
  const { identity, address } = useDetailTexts(userDetails);
  const profile = useAppSelector(getProfile);
  // Undefined means that the customer hasn't touched the field. An empty string is something typed
  // and must stay.
  const [typedFirstName, setFirstName] = useState<string>();
  const [typedLastName, setLastName] = useState<string>();
  // Local state, so the number is masked again whenever the screen is mounted anew.
  const [isNumberShown, setNumberShown] = useState(false);
  // Only null and undefined fall through to the next source. If "Hui Min" is cleared, the typed ""
  // stays and blocks the button; with || the old name would jump back into the field.
  const firstName = typedFirstName ?? userDetails.firstName ?? profile.firstName ?? '';
  const lastName = typedLastName ?? userDetails.lastName ?? profile.lastName ?? '';

  const edit = { icon: Pencil, 'aria-label': my_info.edit_details_cta, onPress: review.askToEdit };
  // While hidden, S9230418C reads as five dots and 418C. A missing number gives an empty text, and
  // one of four characters or fewer would be shown whole.
  const number = {
    label: identity.number.label,
    data: isNumberShown ? identity.number.data : mask(identity.number.data),
    iconProps: {
      icon: isNumberShown ? EyeSlash : Eye,
      'aria-label': isNumberShown ? my_info.hide_number_cta : my_info.show_number_cta,
      throttleTime: 0,
      onPress: () => setNumberShown(!isNumberShown),
    },
  };
  // The button checks both names at each render, without the delay of the error texts, so a bad
  // name can't be sent in the meantime.
  return (
    <>
      <KeyboardHandledScrollView contentContainerStyle={styles.page}>
        <ZUITextView role="heading" variant="Price3-Reg">
          {my_info.review_caption}
        </ZUITextView>
        <SingpassBanner />
        <SectionHeader title={texts.identity_caption} iconProps={edit} />
        <RowWrapper items={[identity.name, number]} />
        <RowWrapper items={[identity.birth, identity.gender]} />
        <RowWrapper items={[identity.citizenship, identity.status]} />
        <RowWrapper items={[identity.passExpiry]} />
        <SectionHeader title={texts.residential_address_caption} />
        <RowWrapper items={[address.street, address.unit]} />
        <RowWrapper items={[address.zip, address.country]} />
        <NameSection
          firstName={firstName}
          lastName={lastName}
          setFirstName={setFirstName}
          setLastName={setLastName}
        />
      </KeyboardHandledScrollView>
      <Footer
        disabled={[firstName, lastName].some(getNameError)}
        onPrimarySubmit={() =>
          review.sendData({ firstName: firstName.trim(), lastName: lastName.trim() })
        }
      />
      <QuestionSheet
        isVisible={review.isAsking}
        text={edit_my_info_popup.title}
        primaryText={edit_my_info_popup.proceed_cta}
        showPrimaryBtnLoader={review.isSending}
        onPrimaryPress={review.handleEditDetails}
        secondaryText={general.dismiss_cta}
        onSecondaryPress={review.cancelEdit}
        onDismiss={review.cancelEdit}
      />
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { paddingHorizontal: spacing.s4, paddingVertical: spacing.s6 },
}));
