import { Fragment, useEffect, useRef } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { UserFlags } from '@/constants/flags';
import { ActRoutes, type RouteName, Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { type AnalyticsEventTuple, logAnalytics } from '@/services/analytics/logEvent';
import { useCardStyles } from '@/settings/account/personal-details/useCardStyles';
import { SETTINGS_EVENTS } from '@/settings/event-tables/settingsEvents';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectReportingCurrency } from '@/store/trade-account/selectors';
import { putUserAccountMetadata } from '@/store/user/metadataThunks';
import { selectUserFlag } from '@/store/user/selectors';
import { ZUIToggleSwitch } from '@/ui/controls/ZUIToggleSwitch';
import { showToast } from '@/ui/feedback/showToast';
import { MenuItem, type MenuItemProps } from '@/ui/press/MenuItem';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { makeStyles } from '@/ui/theme/useTheme';

import { ChangeCurrency } from './ChangeCurrency';
import { CloseAccountSection } from './CloseAccountSection';
import { ic_bank, ic_bell, ic_countdown, ic_dollar, ic_textfile, ic_user, Settings } from './icons';

export function SettingsContainer() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { brand_refresh, settings_screen } = useTranslations();
  const { settings_screen: texts } = brand_refresh;
  const { reporting_currency_section: currencyTexts } = settings_screen;
  const styles = useStyles();
  const cardStyles = useCardStyles();
  const currency = useAppSelector(selectReportingCurrency);
  const isReviewOn = !useAppSelector((state) =>
    selectUserFlag(state, UserFlags.AT_SKIP_ORDER_REVIEW),
  );
  const isReviewStored = useAppSelector(
    ({ userReducer }) => !(UserFlags.AT_SKIP_ORDER_REVIEW in userReducer.unsentAccountMetadata),
  );
  /** As the account remembers it. Several changes in a row may all fail. */
  const wasReviewOn = useRef(isReviewOn);
  useEffect(() => {
    if (isReviewStored) wasReviewOn.current = isReviewOn;
  }, [isReviewStored, isReviewOn]);

  const open = (route: RouteName, event: AnalyticsEventTuple) => () => {
    logAnalytics(event);
    // An entry begins anew, whatever its screen was left open for.
    navigate(route, {});
  };
  const handleCurrencyDetails = open(
    Routes.REPORTING_CURRENCY,
    SETTINGS_EVENTS.currancyChangeClick(),
  );
  const renderCurrencyChangeActionComponent = () => <ChangeCurrency currency={currency} />;
  const toggleReview = (isOn: boolean) => {
    logAnalytics(SETTINGS_EVENTS.orderReviewClick(isOn ? 'on' : 'off'));
    const setSkipped = (isSkipped: boolean) => ({ [UserFlags.AT_SKIP_ORDER_REVIEW]: isSkipped });
    dispatch(
      putUserAccountMetadata(setSkipped(!isOn), undefined, () => {
        // It would be lost with the next logout. If only the answer was, the server has to hear that, too.
        dispatch(putUserAccountMetadata(setSkipped(!wasReviewOn.current)));
        showToast(texts.order_review_failed_text, { type: 'error' });
      }),
    );
  };

  const items: MenuItemProps[] = [
    {
      ...texts.personal_details,
      icon: ic_user,
      onPress: open(Routes.PERSONAL_DETAILS, SETTINGS_EVENTS.personalDetialClick()),
    },
    {
      ...texts.bank_details,
      icon: ic_bank,
      onPress: open(ActRoutes.BANK_DETAILS, SETTINGS_EVENTS.bankDetailsClick()),
    },
    {
      caption: currencyTexts.title_caption,
      description: currencyTexts.description_text,
      icon: ic_dollar,
      onPress: handleCurrencyDetails,
      renderActionComponent: renderCurrencyChangeActionComponent,
    },
    {
      ...texts.day_trades,
      icon: ic_countdown,
      onPress: open(ActRoutes.DAY_TRADES, SETTINGS_EVENTS.dayTradesClick()),
    },
    {
      ...texts.order_review,
      icon: ic_textfile,
      renderActionComponent: () => (
        <ZUIToggleSwitch
          aria-label={texts.order_review.caption}
          isOn={isReviewOn}
          onToggle={toggleReview}
        />
      ),
    },
    {
      ...texts.alerts,
      icon: ic_bell,
      onPress: open(ActRoutes.ALERT_SETTINGS, SETTINGS_EVENTS.priceAlertsClick()),
    },
    {
      ...texts.app_preferences,
      icon: Settings,
      onPress: () => navigate(Routes.APP_PREFERENCES),
    },
  ];
  return (
    <View style={styles.page}>
      <View style={cardStyles.card}>
        {items.map((item, index) => (
          <Fragment key={item.caption}>
            {index > 0 && <ZUIDivider style={styles.divider} />}
            <MenuItem {...item} />
          </Fragment>
        ))}
      </View>
      <CloseAccountSection />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { gap: spacing.s6, paddingHorizontal: spacing.s4, paddingVertical: spacing.s4 },
  divider: { marginHorizontal: spacing.s4 },
}));
