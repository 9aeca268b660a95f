/*
 * Shows a bottom sheet with two ways on, one button for each product, and sends the customer into
 * the steps of the one pressed. The caller holds the visibility: the sheet only reports through
 * onDismiss, and both buttons call that before anything else. The steps then begin through the
 * same hook that the product intro uses.
 */
import { ProductEnum } from '@/constants/products';
import { useTranslations } from '@/localisation/context';
import { useExtensionOnboarding } from '@/shared/onboarding/useExtensionOnboarding';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const testIDs = addPackage({
  CONTAINER: 'complete_onboarding_popup',
  TITLE: 'complete_onboarding_popup_title',
  DESCRIPTION: 'complete_onboarding_popup_description',
  COMPLETE_NOW_BUTTON: 'complete_onboarding_popup_complete_now_button',
  EXPLORE_BUTTON: 'complete_onboarding_popup_explore_button',
});

interface CompleteOnboardingPopupProps {
  isVisible: boolean;
  onDismiss: () => void;
}

/** Leads on to managed portfolios, or to cash management as the shorter way to begin. */
export function CompleteOnboardingPopup(sheet: CompleteOnboardingPopupProps) {
  const styles = useStyles();
  const texts = useTranslations().home_screeen.complete_onboarding_popup;
  const startExtensionOnboarding = useExtensionOnboarding();
  // Both buttons end here and differ only in the product they pass: WEALTH for the main one, CASH
  // for the text button.
  const start = (product: ProductEnum) => {
    sheet.onDismiss();
    // The zero timeout puts the start off until the press handler has returned, so the dismissal
    // is asked for first and the new flow doesn't begin in the same turn.
    setTimeout(() => startExtensionOnboarding(product), 0);
  };
  return (
    <ZUIBottomSheet {...sheet} title={texts.caption}>
      <ZUITextView variant="Body2-Reg" testID={testIDs.DESCRIPTION} style={styles.description}>
        {texts.description}
      </ZUITextView>
      <ZUIButton
        uppercase
        testID={testIDs.COMPLETE_NOW_BUTTON}
        onPress={() => start(ProductEnum.WEALTH)}
      >
        {texts.complete_now_cta}
      </ZUIButton>
      <ZUITextButton
        upperCase
        textVariant="Label2-Wide"
        testID={testIDs.EXPLORE_BUTTON}
        containerStyle={styles.explore}
        onPress={() => start(ProductEnum.CASH)}
      >
        {texts.explore_plova_cta}
      </ZUITextButton>
    </ZUIBottomSheet>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  description: { marginBottom: spacing.s6 },
  explore: { alignSelf: 'center', marginTop: spacing.s4 },
}));
