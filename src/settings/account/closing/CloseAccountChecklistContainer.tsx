import { useEffect, useState } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { getURLsBasedOnCountryAndLanguage } from '@/app/request/urls/selectors';
import { ProductVertical, SubProducts } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { URLS_KEYS } from '@/constants/urlKeys';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { CLOSE_ACCOUNT_CHECKLIST_EVENTS as closeAccountChecklistAnalytics } from '@/settings/event-tables/closeAccountEvents';
import { useAppSelector } from '@/store/hooks';
import { ProductVisibility } from '@/store/products/ProductVisibility';
import { CheckboxWithLabel } from '@/ui/controls/CheckboxWithLabel';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

import { CloseAccountFooter } from './CloseAccountFooter';
import { Points } from './Points';
import { Step } from './Step';
import type { StepProps } from './steps';

const testIds = addPackage({
  CHECKLIST_CONTAINER: 'checklist_container',
  FOOTER: 'footer',
  TERMS_CHECK: 'terms_check',
  DIVIDER: 'divider',
});

const PORTFOLIOS = [
  ProductVertical.MANAGED_PORTFOLIOS,
  SubProducts.CASH_FLEXI,
  SubProducts.CASH_GUARANTEED,
];

/** The customer declares that the account is empty, and is asked once more. */
export function CloseAccountChecklistContainer({
  testID = testIds.CHECKLIST_CONTAINER,
  primaryAction,
  secondaryAction,
}: StepProps) {
  const { navigate } = useAppNavigation();
  const { spacing } = useTheme();
  const texts = useTranslations().brand_refresh.close_account_screen;
  const { checklist_section: checklist, reconfirm_modal: modal } = texts;
  const webViewUrl = useAppSelector((state) =>
    getURLsBasedOnCountryAndLanguage(state, URLS_KEYS.ACCOUNT_CLOSURE_NOTICE),
  );
  const [isDeclared, setDeclared] = useState(false);
  const [isAsking, ask, stopAsking] = useBooleanState();
  useEffect(() => logAnalytics(closeAccountChecklistAnalytics.SCREEN_LOAD()), []);

  const reconfirm = () => {
    logAnalytics(closeAccountChecklistAnalytics.SCREEN_CONTINUE_CLICK());
    ask();
    logAnalytics(closeAccountChecklistAnalytics.MODAL_LOAD());
  };
  const keepAccount = () => {
    logAnalytics(closeAccountChecklistAnalytics.MODAL_CANCEL_CLICK());
    stopAsking();
  };
  const closeAccount = () => {
    logAnalytics(closeAccountChecklistAnalytics.MODAL_CONTINUE_CLICK());
    stopAsking();
    primaryAction();
  };
  return (
    <Step testID={testID} header={checklist.header_text}>
      <ProductVisibility products={PORTFOLIOS}>
        <Points texts={checklist.wealth_points_text} />
      </ProductVisibility>
      <ProductVisibility products={[ProductVertical.BROKERAGE]}>
        <Points texts={checklist.trade_points_text} />
      </ProductVisibility>
      <Points texts={checklist.common_points_text} />
      <ZUITextButton
        role="link"
        style={{ alignSelf: 'flex-start' }}
        onPress={() => navigate(Routes.WEBVIEW, { webViewUrl, title: texts.title_text })}
      >
        {checklist.notice_cta}
      </ZUITextButton>
      <CheckboxWithLabel
        label={checklist.terms_label}
        labelProps={{ variant: 'Sub3-Semi', color: 'B01' }}
        value={isDeclared}
        testID={testIds.TERMS_CHECK}
        onChange={setDeclared}
      />
      <ZUIDivider testID={testIds.DIVIDER} />
      <ZUITextView variant="Caption1-Reg" color="B03">
        {checklist.confirm_text}
      </ZUITextView>
      <CloseAccountFooter
        testID={testIds.FOOTER}
        disablePrimaryBtn={!isDeclared}
        primaryAction={reconfirm}
        secondaryAction={() => {
          logAnalytics(closeAccountChecklistAnalytics.SCREEN_CANCEL_CLICK());
          secondaryAction();
        }}
      />
      <ChoicePopup
        isVisible={isAsking}
        label={modal.caption}
        primaryText={modal.close_account_cta}
        secondaryText={modal.cancel_cta}
        onPrimaryPress={closeAccount}
        onSecondaryPress={keepAccount}
        onDismiss={keepAccount}
      >
        <ZUITextView role="heading" variant="Price4-Reg">
          {modal.caption}
        </ZUITextView>
        <ZUITextView color="B03" style={{ marginTop: spacing.s2 }}>
          {modal.description_text}
        </ZUITextView>
      </ChoicePopup>
    </Step>
  );
}
