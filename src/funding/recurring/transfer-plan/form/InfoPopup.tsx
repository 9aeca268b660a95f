import { View } from 'react-native';

import { editTransferPlanTestIDs as testIDs } from '@/funding/recurring/transfer-plan/testIds';
import { usePageStyles } from '@/funding/recurring/transfer-plan/usePageStyles';
import { formatAmountValue, getCurrencySymbol } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { getUserTransferPlanById } from '@/store/user/selectors';
import { ZelBottomSheetModal } from '@/ui/modals/ZelBottomSheetModal';
import { ZelButton } from '@/ui/press/ZelButton';
import { TextView } from '@/ui/text/TextView';

interface InfoPopupProps {
  visible: boolean;
  headerTitle: string;
  bodyText: string;
  submitText: string;
  dismissText?: string;
  onSubmit: () => void;
  onDismiss?: () => void;
}

/** Tells of money that was sent under the stored plan. */
export function InfoPopup({
  visible,
  headerTitle,
  bodyText,
  submitText,
  dismissText = '',
  onSubmit,
  onDismiss,
}: InfoPopupProps) {
  const page = usePageStyles();
  const { TRANSFER_METHODS } = useTranslations();
  const { currency, totalAmount, method = '' } = useAppSelector(getUserTransferPlanById);
  const values = {
    currency: getCurrencySymbol(currency),
    totalAmount: formatAmountValue(totalAmount),
    transferMethod: TRANSFER_METHODS[method] ?? method,
  };
  return (
    <ZelBottomSheetModal
      isVisible={visible}
      title={headerTitle}
      showCloseBtn={false}
      onDismiss={onDismiss}
    >
      <TextView variant="Body-Regular-Md">
        <Interpolate
          str={bodyText}
          values={values}
          components={{ highlight: <TextView variant="Body-Bolder-Md" /> }}
        />
      </TextView>
      <View style={page.sheetButtons}>
        <ZelButton testID={dismissText ? testIDs.PROCEED_CTA : undefined} onPress={onSubmit}>
          {submitText}
        </ZelButton>
        {dismissText !== '' && (
          <ZelButton type="inverse" testID={testIDs.DISMISS_CTA} onPress={onDismiss}>
            {dismissText}
          </ZelButton>
        )}
      </View>
    </ZelBottomSheetModal>
  );
}
