import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { catchUp } from '@/app/request/catchUp';
import { type RouteName, Routes } from '@/constants/routes';
import { EGIRO_EVENTS } from '@/funding/recurring/egiro/egiroEvents';
import {
  type EgiroPayload,
  type EgiroSuccessParams,
  useEgiro,
} from '@/funding/recurring/egiro/EgiroProvider';
import { useEgiroMandatePolling } from '@/funding/recurring/egiro/useEgiroMandatePolling';
import { MandateStatus } from '@/funding/recurring/store/egiroStatuses';
import {
  fetchEgiroMandateBanks,
  type MandateStatusAnswer,
} from '@/funding/recurring/store/egiroThunks';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { retrieveBankDetail } from '@/store/account/bankThunks';
import { useAppDispatch } from '@/store/hooks';
import { FullScreenLoader } from '@/ui/feedback/FullScreenLoader';
import { ZelButton } from '@/ui/press/ZelButton';
import { makeStyles } from '@/ui/theme/useTheme';

/** The bank tells our services a moment after it has sent the customer back. */
const FIRST_POLL_DELAY = 2000;
const DEFAULT_ATTEMPTS = 2;

const stay = () => {};

/** Waits for the bank's decision, then ends the linking flow. */
export function EgiroBankRedirection() {
  const styles = useStyles();
  const { link_bank_loader: texts, link_bank_error_screen } = useTranslations();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { successScreen, errorScreen, payload: started, reset } = useEgiro();
  const { startPolling } = useEgiroMandatePolling();
  // A bank's page in a tab of its own comes back by a link.
  const mandateId =
    useParams(Routes.EGIRO_BANK_REDIRECTION).boTransactionRefNo ?? started.mandateId;
  const payload = { ...started, mandateId };

  const finish = (screen: RouteName, params: EgiroPayload) => {
    // The customer may have left while the lists were loading.
    if (!navigation.isFocused()) return;
    navigation.replace(screen, params);
    reset();
  };
  const fail = () => finish(errorScreen ?? Routes.MANDATE_ERROR_SCREEN, payload);
  const succeed = ({ status }: MandateStatusAnswer) => {
    if (status === MandateStatus.ACTIVE)
      logAnalytics(EGIRO_EVENTS.egiroMandateSuccess(payload.entryPoint));
    const params: EgiroSuccessParams = {
      ...payload,
      mandateStatus: status,
      sourceScreen: Routes.EGIRO_BANK_REDIRECTION,
    };
    const leadOn = () => finish(successScreen ?? Routes.NEW_BANK_LIST, params);
    // The bank has answered: lists that don't load change nothing about that.
    dispatch(catchUp(fetchEgiroMandateBanks(), () => dispatch(retrieveBankDetail(leadOn))));
  };

  const watch = useEffectEvent((id?: string) => {
    if (!id) return fail();
    startPolling({
      mandateId: id,
      maxAttempts: payload.maxStatusFetchAttempts || DEFAULT_ATTEMPTS,
      onSuccess: succeed,
      onPollingAttemptsExceeded: succeed,
      onInactiveMandate: fail,
      onFailure: fail,
    });
  });
  useEffect(() => {
    const timer = setTimeout(() => watch(mandateId), FIRST_POLL_DELAY);
    return () => clearTimeout(timer);
  }, [mandateId]);

  const leave = () => {
    // The page below lists the account as being linked, and watches it from there.
    dispatch(fetchEgiroMandateBanks());
    navigation.goBack();
    reset();
  };

  return (
    <View style={styles.page}>
      <FullScreenLoader
        title={texts.linking_bank_account_text}
        description={texts.linking_bank_account_description}
        handleBackPress={stay}
      />
      <ZelButton variant="tertiary" onPress={leave}>
        {link_bank_error_screen.back_cta}
      </ZelButton>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, paddingBottom: spacing.s10, backgroundColor: colors.etcBackground },
}));
