import { addPackage } from '@/ui/testIds';

export const WithdrawFromTestIDs = addPackage({
  WITHDRAW_FROM_CONTAINER: 'withdraw_fund_container',
});

export const SingleSelectBottomSheetTestIDs = addPackage({ ITEM_NAME: 'selected_item' });

export const RecieveFundsTextTestIDs = addPackage({ RECEIVE_FUNDS_TEXT: 'receive_funds_text' });

export const ConfirmationPopupTestIDs = addPackage({
  CONTAINER: 'confirmation_popup_container',
  FX_ESTIMATE_TEXT: 'confirmation_popup_fx_estimate_text',
});

export const UsdWithdrawMessageTestIDs = addPackage({
  CONTAINER: 'usd_withdraw_message_container',
  TEXT: 'usd_withdraw_message_text',
});

export const SgdWithdrawMessageTestIDs = addPackage({
  CONTAINER: 'sgd_withdraw_message_container',
  TEXT: 'sgd_withdraw_message_text',
});

export const ActFundsWithdrawalOtpTestIDs = addPackage({
  CONTAINER: 'act_funds_withdrawal_otp_container',
  PHONE_OTP_CONTAINER: 'phone_otp_container',
  INLINE_LOADER: 'inline-loader',
});
