import { useState } from 'react';
import { View } from 'react-native';

import { useInlineLoader } from '@/app/init/useInlineLoader';
import { useSubmit } from '@/app/product/useSubmit';
import { catchUp } from '@/app/request/catchUp';
import { LOADER_TAG } from '@/constants/names';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { cancelTransaction } from '@/store/account/transferThunks';
import { useAppDispatch } from '@/store/hooks';
import { loadPortfolio } from '@/store/portfolio/thunks';
import { showToast } from '@/ui/feedback/showToast';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { FIT_EVENTS } from './events';

interface CancelWithdrawalProps {
  id: number;
  amount: string;
  portfolioId: number;
  portfolioName: string;
  portfolioType: string;
}

/** The button that takes a withdrawal back, and its question. */
export function CancelWithdrawal({
  id,
  amount,
  portfolioId,
  portfolioName,
  portfolioType,
}: CancelWithdrawalProps) {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const texts = useTranslations().funds_in_transit;
  const { submit, isSubmitting } = useSubmit();
  const [isAsking, setAsking] = useState(false);
  useInlineLoader(`${LOADER_TAG.CANCEL_TRANSACTION}${id}`, isSubmitting);

  const close = () => setAsking(false);
  const handleCancelRequest = () => {
    logAnalytics(FIT_EVENTS.cancelWithdrawalClick(portfolioType));
    close();
    const announce = () => showToast(texts.cancelled_toast_text, { type: 'success' });
    // The button spins until the details are back, which take this card away.
    submit((done, failed) => dispatch(cancelTransaction(portfolioId, id, announce, failed, done)), {
      lookAt: 'portfolios',
      onUnknown: () => dispatch(catchUp(loadPortfolio(portfolioId))),
    });
  };

  return (
    <>
      <ZUIButton
        size="medium"
        variant="outlined"
        showLoader={isSubmitting}
        onPress={() => setAsking(true)}
      >
        {texts.cancel_cta}
      </ZUIButton>
      <ZUIBottomSheetModal
        isVisible={isAsking}
        title={texts.cancel_modal_caption}
        showCloseBtn
        onDismiss={close}
      >
        <View style={styles.sheet}>
          <ZUITextView variant="Body2-Reg" color="B03" style={styles.message}>
            {interpolate(texts.cancel_modal_text, { amount, portfolioName })}
          </ZUITextView>
          <ZUIButton onPress={handleCancelRequest}>{texts.cancel_cta}</ZUIButton>
          <ZUIButton variant="outlined" onPress={close}>
            {texts.proceed_cta}
          </ZUIButton>
        </View>
      </ZUIBottomSheetModal>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  sheet: { gap: spacing.s3 },
  message: { marginBottom: spacing.s3 },
}));
