/*
 * Lets the customer check the retrieved details and then either send them or ask to edit them. The
 * state and the actions live in useReview, which also receives the navigation; this component
 * connects them to the list, the footer and the popup.
 */
import { ScrollView } from 'react-native';

import { useTranslations } from '@/localisation/context';
import type { StepProps } from '@/onboarding/flow/step';
import { useReview } from '@/onboarding/identity/my-info/review/useReview';
import { SignpassBanner } from '@/onboarding/identity/my-info/SignpassBanner';
import { spacing } from '@/ui/theme/appTheme';

import { EditMyInfoPopup } from './MessageModal';
import { ViewPersonalDetail } from './ViewPersonalDetail';

/** What the government has given, for the customer to confirm. */
export function PersonalDetails({ navigateToKYCScreen, footer: Footer }: StepProps) {
  const { general, edit_my_info_popup } = useTranslations();
  // Editing takes two steps: askToEdit opens the popup through isAsking, and handleEditDetails or
  // cancelEdit answers it. The popup gets no onDismiss, so its two buttons are the way out.
  const review = useReview(navigateToKYCScreen);
  return (
    <>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ padding: spacing.s }}
      >
        <SignpassBanner />
        <ViewPersonalDetail userDetails={review.userDetails} onEdit={review.askToEdit} />
      </ScrollView>
      <Footer primaryText={general.next_cta} onPrimarySubmit={() => review.sendData()} />
      <EditMyInfoPopup
        visible={review.isAsking}
        message={edit_my_info_popup.title}
        primaryText={edit_my_info_popup.proceed_cta}
        onPrimarySubmit={review.handleEditDetails}
        secondaryText={general.dismiss_cta}
        onSecondarySubmit={review.cancelEdit}
      />
    </>
  );
}
