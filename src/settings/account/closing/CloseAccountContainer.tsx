import { View } from 'react-native';

import { useInlineLoader } from '@/app/init/useInlineLoader';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useSubmit } from '@/app/product/useSubmit';
import { LOADER_TAG } from '@/constants/names';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import {
  CLOSE_ACCOUNT_REQUESTED_EVENTS as closeAccountRequestedAnalytics,
  CLOSE_ACCOUNT_START_EVENTS as closeAccountStartAnalytics,
} from '@/settings/event-tables/closeAccountEvents';
import { useAppDispatch } from '@/store/hooks';
import { fetchAccountInfo, updateAccountStatus } from '@/store/user/accountThunks';
import { showToast } from '@/ui/feedback/showToast';
import { addPackage } from '@/ui/testIds';
import { makeStyles } from '@/ui/theme/useTheme';

import { CloseAccountChecklistContainer } from './CloseAccountChecklistContainer';
import { CloseAccountRequestedContainer } from './CloseAccountRequestedContainer';
import { CloseAccountStartContainer } from './CloseAccountStartContainer';
import { STEPS } from './steps';

const testIds = addPackage({
  CONTAINER: 'container',
  ACC_START_CONTAINER: 'acc_start_container',
  ACC_CHECK_CONTAINER: 'acc_checklist_container',
  ACC_REQ_CONTAINER: 'acc_requested_container',
});

interface CloseAccountContainerProps {
  currentStep: number;
  handleNext: (step: number) => void;
}

export function CloseAccountContainer({ currentStep, handleNext }: CloseAccountContainerProps) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const styles = useStyles();
  const texts = useTranslations().brand_refresh.close_account_screen;
  const { submit, isSubmitting } = useSubmit();
  useInlineLoader(LOADER_TAG.CLOSE_ACCOUNT, isSubmitting);

  const goBackToPersonalDetails = () => navigation.goBack();
  const handleBackToHome = () =>
    navigation.reset({ index: 0, routes: [{ name: Routes.DASHBOARD }] });
  /** The home says that the account is being closed. */
  const refreshNotice = () => dispatch(fetchAccountInfo(undefined, { showLoader: false }));
  /** The last step follows by itself, from the account's new status. */
  const handleCloseAccountRequest = () =>
    submit(
      (done, failed) =>
        dispatch(updateAccountStatus({ status: 'DELETION_REQUESTED' }, done, failed)),
      { lookAt: 'account', onDone: refreshNotice },
    );
  const handleCancelRequest = () =>
    submit((done, failed) => dispatch(updateAccountStatus({ status: 'ACTIVE' }, done, failed)), {
      lookAt: 'account',
      onDone: () => {
        refreshNotice();
        showToast(texts.requested_closing_section.kept_open_text, { type: 'success' });
        goBackToPersonalDetails();
      },
    });

  const renderStep = () => {
    if (currentStep === STEPS.REQUESTED)
      return (
        <CloseAccountRequestedContainer
          testID={testIds.ACC_REQ_CONTAINER}
          primaryAction={() => {
            logAnalytics(closeAccountRequestedAnalytics.CANCEL_CLICK());
            handleCancelRequest();
          }}
          secondaryAction={() => {
            logAnalytics(closeAccountRequestedAnalytics.HOME_CLICK());
            handleBackToHome();
          }}
        />
      );
    if (currentStep === STEPS.DECLARATIONS)
      return (
        <CloseAccountChecklistContainer
          testID={testIds.ACC_CHECK_CONTAINER}
          primaryAction={handleCloseAccountRequest}
          secondaryAction={goBackToPersonalDetails}
        />
      );
    return (
      <CloseAccountStartContainer
        testID={testIds.ACC_START_CONTAINER}
        primaryAction={() => {
          logAnalytics(closeAccountStartAnalytics.CONTINUE_CLICK());
          handleNext(STEPS.DECLARATIONS);
        }}
        secondaryAction={() => {
          logAnalytics(closeAccountStartAnalytics.CANCEL_CLICK());
          goBackToPersonalDetails();
        }}
      />
    );
  };
  return (
    <View testID={testIds.CONTAINER} style={styles.page}>
      {renderStep()}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { flexGrow: 1, paddingHorizontal: spacing.s4, paddingVertical: spacing.s4 },
}));
