import { ScrollView } from 'react-native';

import { useSubmit } from '@/app/product/useSubmit';
import { getURLsBasedOnCountryAndLanguage } from '@/app/request/urls/selectors';
import { KycBlockedDrawing } from '@/assets/vectors/KycBlockedDrawing';
import { URLS_KEYS } from '@/constants/urlKeys';
import { useTranslations } from '@/localisation/context';
import { openURL } from '@/services/openURL';
import { logoutUser } from '@/store/account/logout';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { resetLegacyOnboarding } from '@/store/user/accountThunks';
import { showToast } from '@/ui/feedback/showToast';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/** Stands in front of an onboarding that can't be finished any more, and offers to start it again. */
export function LegacyFlowBlockingModal() {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const { legacy_onboarding_blocking_modal: texts, general } = useTranslations();
  const [isAsking, ask, close] = useBooleanState();
  const { submit, isSubmitting } = useSubmit();
  const logOut = () => void dispatch(logoutUser());
  const faq = useAppSelector((state) =>
    getURLsBasedOnCountryAndLanguage(state, URLS_KEYS.FAQ_COMMON),
  );

  const handleOnboardingRefresh = () =>
    submit((done, failed) => dispatch(resetLegacyOnboarding(done, failed)), {
      lookAt: null,
      onDone: () => {
        showToast(texts.success_toast_text, {
          type: 'success',
          duration: 'medium',
          showInfoIcon: true,
        });
        setTimeout(logOut);
      },
      onRefused: () => showToast(texts.failure_toast_text, { type: 'error', showInfoIcon: true }),
    });

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <KycBlockedDrawing width={100} height={100} />
      <ZUITextView role="heading" variant="SecSectionSubtitle" style={styles.centred}>
        {texts.title}
      </ZUITextView>
      <ZUITextView variant="Caption1-Reg" color="B02" style={styles.centred}>
        {texts.description}
      </ZUITextView>
      {faq && (
        <ZUITextButton onPress={() => void openURL(faq)}>{texts.learn_more_cta}</ZUITextButton>
      )}
      <ZUIButton uppercase containerStyle={styles.wide} onPress={ask}>
        {texts.restart_cta}
      </ZUIButton>
      <ZUITextButton labelStyle={styles.red} onPress={logOut}>
        {texts.log_out_cta}
      </ZUITextButton>
      <ChoicePopup
        isVisible={isAsking}
        primaryText={general.confirm_cta}
        secondaryText={texts.cancel_cta}
        showPrimaryBtnLoader={isSubmitting}
        onPrimaryPress={handleOnboardingRefresh}
        onSecondaryPress={close}
        onDismiss={close}
      >
        <ZUITextView variant="Sub3-Semi" style={styles.question}>
          {texts.confirm_text}
        </ZUITextView>
      </ChoicePopup>
    </ScrollView>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { backgroundColor: colors.G01 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s4,
    padding: spacing.s6,
  },
  red: { color: colors.R02 },
  centred: { textAlign: 'center' },
  wide: { alignSelf: 'stretch', marginTop: spacing.s4 },
  question: { textAlign: 'center', paddingVertical: spacing.s4 },
}));
