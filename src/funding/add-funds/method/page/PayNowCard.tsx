import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { CURRENCIES } from '@/constants/countries';
import { MIN_TRANSFER_AMOUNT_VALUE } from '@/constants/money';
import { Routes } from '@/constants/routes';
import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { DynamicQrCode } from '@/funding/add-funds/method/qr/DynamicQrCode';
import { ADD_FUNDS_CONTAINER_LOG_EVENTS } from '@/funding/add-funds/method/tables/events';
import type { AddFundsMethodParams } from '@/funding/add-funds/params';
import { currencySign, formatNumberWithCommas } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import type { FundedAccount } from './useFundedAccount';

interface PayNowCardProps {
  params: AddFundsMethodParams;
  account: FundedAccount;
  navigateToInstruction: () => void;
}

/** The QR code, and the way to its guide. */
export function PayNowCard({ params, account, navigateToInstruction }: PayNowCardProps) {
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const {
    add_fund_screen_new: texts,
    add_fund_method_screen,
    add_funds_screen,
  } = useTranslations();
  const { isTrade, prefix, portfolio, portfolioType, details } = account;
  const minimumText = interpolate(add_funds_screen.minimum_amount_text, {
    currency: currencySign[CURRENCIES.SGD],
    minAmount: formatNumberWithCommas(MIN_TRANSFER_AMOUNT_VALUE[CURRENCIES.SGD]),
  });
  const log = (name: keyof typeof ADD_FUNDS_CONTAINER_LOG_EVENTS) =>
    logAnalytics(
      ADD_FUNDS_CONTAINER_LOG_EVENTS[name](prefix, portfolio?.id, portfolioType, portfolio?.status),
    );
  const openGuide = () => {
    log('payNowHowTo');
    navigate(Routes.QR_GUIDE);
  };

  return (
    <>
      <View style={styles.code}>
        <DynamicQrCode
          minimumText={isTrade ? undefined : minimumText}
          cutoffText={texts.minutes_eta_text}
          product={isTrade ? 'trade' : 'wealth'}
          referenceCode={details?.referenceCode}
          amount={params.amount}
          basketText={params.isAIFlow ? add_fund_method_screen.basket_text : undefined}
          navigateToInstruction={navigateToInstruction}
          onSavePress={() => log('savePayNowQR')}
        />
      </View>
      <ZUIDivider />
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        scaleOnPress={false}
        style={styles.guide}
        onPress={openGuide}
      >
        <View style={styles.words}>
          <TextView variant="Body-Bolder-Md">{texts.how_to_cta}</TextView>
          <TextView variant="Body-Regular-Sm" color="materialOnSurfaceVariant">
            {texts.hot_to_caption_text}
          </TextView>
        </View>
        <ZUIIcon source={CaretRight} size={16} color="primaryPrimary" />
      </AnimatedRipple>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  code: { paddingVertical: spacing.s4 },
  guide: { flexDirection: 'row', alignItems: 'center', paddingVertical: spacing.s3 },
  words: { flex: 1 },
}));
