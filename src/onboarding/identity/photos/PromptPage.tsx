/*
 * Lays out the page shown before a photo: a drawing, a heading, a description and whatever the
 * caller puts beneath, above a footer. The primary button simply calls `onNext`. In onboarding a
 * secondary button offers to finish later; it opens a question first, and only a yes there sends
 * the step and returns to the dashboard. Logging the screen load and the postponement is done
 * here, so callers only name their load event.
 */
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import { StepKeys } from '@/constants/stepKeys';
import { useTranslations } from '@/localisation/context';
import type { StepProps } from '@/onboarding/flow/step';
import { ConfirmPopup } from '@/onboarding/identity/upload/ConfirmPopup';
import { PopupQuestion } from '@/shared/documents/PopupQuestion';
import { resetToDashboard } from '@/shared/onboarding/completeLater';
import { useSendStep } from '@/shared/onboarding/useSendStep';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { type ScreenLoadEvent, useVerificationEvents } from './useVerificationEvents';

/**
 * Callers pass `footer` through from their own step props; the page decides which buttons it
 * shows.
 */
interface PromptPageProps extends Pick<StepProps, 'footer'> {
  screenLoad: ScreenLoadEvent;
  drawing: ReactNode;
  title: string;
  description: string;
  primaryText?: string;
  onNext: () => void;
  /** There the photos can be put off, and no page around this one scrolls. */
  isOnboarding: boolean;
  testID: string;
  children: ReactNode;
}

/** A page that comes before a photo. */
export function PromptPage({
  screenLoad,
  drawing,
  title,
  description,
  primaryText,
  onNext,
  isOnboarding,
  footer: Footer,
  testID,
  children,
}: PromptPageProps) {
  const styles = useStyles();
  const { general, upload_document_screen } = useTranslations();
  const later = upload_document_screen.upload_later_modal;
  const log = useVerificationEvents(screenLoad);
  // No navigation callback is given, since the only request made here ends on the dashboard
  // through `onSaved`.
  const { send, isSending } = useSendStep();
  const [isAsking, ask, closeQuestion] = useBooleanState();

  // The question closes at once, but the customer leaves only after the step is saved; until then
  // `isSending` disables the footer. `identityDocumentsReceived: false` records that the photos
  // are still to come.
  const putOff = () => {
    closeQuestion();
    log('SKIP_DOC_UPLOAD');
    send(
      { currentStep: StepKeys.IDENTITY_VERIFICATION, identityDocumentsReceived: false },
      { button: 'secondary', refreshUserInfo: true, onSaved: resetToDashboard },
    );
  };

  // Built once and placed in either layout below, so both show the same content and differ only in
  // scrolling.
  const column = (
    <View style={styles.column}>
      <View style={styles.drawing}>{drawing}</View>
      <ZUITextView role="heading" variant="Price4-Reg" style={styles.centred}>
        {title}
      </ZUITextView>
      <ZUITextView variant="Body2-Reg" color="B03" style={styles.centred}>
        {description}
      </ZUITextView>
      <View style={styles.body}>{children}</View>
    </View>
  );
  // The testID sits on the outer view, so it is found in both layouts. The popup stays in the tree
  // and is opened by `isAsking`.
  return (
    <View testID={testID} style={styles.page}>
      {isOnboarding ? (
        <ScrollView contentContainerStyle={styles.content}>{column}</ScrollView>
      ) : (
        column
      )}
      <Footer
        primaryText={primaryText}
        disabled={isSending}
        onPrimarySubmit={onNext}
        showSecondaryButton={isOnboarding}
        secondaryText={general.complete_later_cta}
        onSecondarySubmit={ask}
      />
      <ConfirmPopup
        modalVisible={isAsking}
        title={later.caption}
        submitText={later.confirm_cta}
        onSubmit={putOff}
        dismissText={later.cancel_cta}
        onDismiss={closeQuestion}
      >
        <PopupQuestion>{later.description}</PopupQuestion>
      </ConfirmPopup>
    </View>
  );
}

/**
 * The growing styles let a short page fill the height, so that the column can centre its content.
 * `flexShrink` lets the page give way to the space it has, which leaves the scroll view something
 * to scroll within.
 */
const useStyles = makeStyles(({ spacing }) => ({
  page: { flexGrow: 1, flexShrink: 1 },
  content: { flexGrow: 1 },
  column: { flexGrow: 1, justifyContent: 'center', gap: spacing.s2, padding: spacing.s6 },
  drawing: { alignItems: 'center', marginBottom: spacing.s6 },
  centred: { textAlign: 'center' },
  body: { marginTop: spacing.s4 },
}));
