import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { DeepLinkService } from '@/app/links/deepLinkService';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useLoad } from '@/app/request/useLoad';
import { GOTO_LINKS } from '@/constants/links';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ProductEnum } from '@/constants/products';
import { ActRoutes, Routes } from '@/constants/routes';
import { WITHDRAWAL_REASON_EVENTS as EVENTS } from '@/funding/withdrawals/managed/reason/events';
import { WithdrawalReasonNudge } from '@/funding/withdrawals/shared/WithdrawalReasonNudge';
import {
  getWithdrawalReasonData,
  type WithdrawalBanner,
  type WithdrawalReasonsReply,
} from '@/funding/withdrawals/withdrawalReasons';
import { useActTranslations, useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { endTransaction } from '@/services/tracing';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectPortfolioId } from '@/store/trade-account/selectors';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ZUIFormTextInput } from '@/ui/fields/ZUIFormTextInput';
import { ZUISingleSelectDropdown } from '@/ui/fields/ZUISingleSelectDropdown';
import { KeyboardSpace } from '@/ui/modals/KeyboardSpace';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { makeStyles } from '@/ui/theme/useTheme';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { BannerTypeEnum, RedirectionType } from './banners';

const testIds = addPackage({ WITHDRAW_CTA: 'withdraw_cta' });

const OTHER = 'OTHER';

/** Asks why cash is taken out of the account, and says what else could be done with it. */
export function ActFundWithdrawalReasonContainer() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const portfolioId = useAppSelector(selectPortfolioId);
  const { withdrawal_reason_screen: page } = useTranslations();
  const texts = useActTranslations().fund_withdrawal_screen;
  const { data, isLoading, retry } = useLoad<WithdrawalReasonsReply>(
    (done, failed) => dispatch(getWithdrawalReasonData(portfolioId, done, failed)),
    { key: portfolioId, isEnabled: Boolean(portfolioId) },
  );
  const [reason, setReason] = useState('');
  const [otherReason, setOtherReason] = useState('');
  useEffect(() => {
    if (!isLoading) endTransaction(SENTRY_TRANSACTIONS.TRADE_WITHDRAW_FUNDS, Boolean(data));
  }, [isLoading, data]);

  const isOther = reason === OTHER;
  const given = { reason, otherReason: isOther ? otherReason.trim() : '' };
  const openBanner = ({ type, redirectionType }: WithdrawalBanner) => {
    if (redirectionType === RedirectionType.TRANSFER_TO_WEALTH)
      navigate(ActRoutes.FUND_WITHDRAWAL, { ...given, isWealthTransfer: true });
    else if (type === BannerTypeEnum.CROSS_SELL_BANNER)
      DeepLinkService.setDeepLinkData({
        url: GOTO_LINKS[Routes.CHOOSE_PORTFOLIO_NEW],
        isAuthPath: true,
        skipDelay: true,
      });
  };

  return (
    <KeyboardSpace style={styles.screen}>
      <AnimatedBarWrapper
        showBackButton
        product={ProductEnum.ACTIVE_TRADING}
        title={texts.title_text}
      >
        {data ? (
          <View style={styles.page}>
            <ZUISingleSelectDropdown
              label={texts.reason_label}
              placeholder={texts.reason_placeholder}
              menuItems={Object.entries(data.allReasonsData).map(([value, { label }]) => ({
                value,
                label,
              }))}
              value={reason}
              onChange={(value) => {
                setReason(value);
                logAnalytics(EVENTS.REASON_SELECT(portfolioId, value, ProductEnum.ACTIVE_TRADING));
              }}
            />
            {isOther && (
              <ZUIFormTextInput
                multiline
                aria-label={page.other_reason_placeholder}
                placeholder={page.other_reason_placeholder}
                value={otherReason}
                textAlignVertical="top"
                inputStyle={styles.answer}
                onChange={setOtherReason}
              />
            )}
            {data.banner && (
              <WithdrawalReasonNudge
                banner={data.banner}
                onPress={() => data.banner && openBanner(data.banner)}
              />
            )}
            <ZUIButton
              disabled={!reason || (isOther && !given.otherReason)}
              containerStyle={styles.button}
              testID={testIds.WITHDRAW_CTA}
              onPress={() => {
                logAnalytics(
                  EVENTS.WITHDRAW_CLICK(portfolioId, reason, ProductEnum.ACTIVE_TRADING),
                );
                navigate(ActRoutes.FUND_WITHDRAWAL, { ...given, isWealthTransfer: false });
              }}
            >
              {texts.submit_cta}
            </ZUIButton>
          </View>
        ) : isLoading ? (
          <Loader />
        ) : (
          <LoadFailed onRetry={retry} />
        )}
      </AnimatedBarWrapper>
    </KeyboardSpace>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  screen: { flex: 1 },
  page: { flexGrow: 1, gap: spacing.s4, padding: spacing.s4, paddingBottom: spacing.s8 },
  answer: { height: 30 * spacing.s1 },
  button: { marginTop: 'auto' },
}));
