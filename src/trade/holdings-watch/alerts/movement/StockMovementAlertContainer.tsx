import { useEffect } from 'react';
import { View } from 'react-native';

import { AlertTypesEnum, ExchangeEnum, MOVEMENT_ALERT_PERCENT } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAccountLoad } from '@/shared/account/useAccountLoad';
import { useAppSelector } from '@/store/hooks';
import { fetchAlertPreferences } from '@/store/trade-account/alertThunks';
import { selectAlertPreferences } from '@/store/trade-account/selectors';
import { getEnabledExchanges } from '@/store/user/selectors';
import { STOCK_MOVEMENT_ALERT_EVENTS as EVENTS } from '@/trade/holdings-watch/alerts/alertEvents';
import { AlertPopup } from '@/trade/holdings-watch/alerts/AlertPopup';
import { StockMovementAlertContainerTestIDs as testIDs } from '@/trade/holdings-watch/testIDs';
import { ZUIToggleSwitch } from '@/ui/controls/ZUIToggleSwitch';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { addPrefixToID } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { EnabledMarketsPill } from './EnabledMarketsPill';
import { useMovementSettings } from './useMovementSettings';
import { useTopMoversNotificationEnabled } from './useTopMoversNotificationEnabled';

const SWITCHES = [
  {
    type: AlertTypesEnum.MARKET_MOVEMENT_ALERTS_FOR_WATCHLIST,
    title: 'watchlist_title',
    event: EVENTS.watchlistMovementClick,
  },
  {
    type: AlertTypesEnum.MARKET_MOVEMENT_ALERTS_FOR_HOLDINGS,
    title: 'holdings_title',
    event: EVENTS.portfolioMovementClick,
  },
] as const;

export function StockMovementAlertContainer() {
  const styles = useStyles();
  const texts = useActTranslations().stock_movement_alert_screen;
  const preferences = useAppSelector(selectAlertPreferences);
  const markets = useAppSelector((state) => getEnabledExchanges(state, [ExchangeEnum.UCITS]));
  const hasMarketChoice = useTopMoversNotificationEnabled();
  const load = useAccountLoad(fetchAlertPreferences());
  const { handleTogglePress, sending, popup, isPushOff, allowPush } = useMovementSettings();
  useEffect(() => {
    logAnalytics(EVENTS.screenLoad());
  }, []);

  if (load.isLoading) return <Loader style={styles.fill} />;
  if (load.hasFailed || !preferences) return <LoadFailed onRetry={load.retry} />;

  // A market is on until it has been switched off.
  const selected = markets
    .map(({ value }) => value)
    .filter((code) => preferences.performanceAlertsForHoldings[code] !== false);
  const link = (
    <ZUITextView role="link" variant="Caption1-Semi" style={styles.link} onPress={allowPush} />
  );
  return (
    <View testID={testIDs.STOCK_MOVEMENT_ALERT_CONTAINER} style={styles.page}>
      {isPushOff && (
        <ZUIBanner
          showInfoIcon
          text={<Interpolate str={texts.push_off_text} components={{ Link: link }} />}
        />
      )}
      <View style={styles.section}>
        <SectionHead title={texts.movements_title} description={texts.movements_description} />
        <View style={styles.card}>
          {SWITCHES.map(({ type, title, event }, index) => (
            <View key={type} style={[styles.row, index > 0 && styles.divided]}>
              <ZUITextView
                variant="Sub2-Semi"
                testID={addPrefixToID(texts[title])}
                style={styles.fill}
              >
                {texts[title]}
              </ZUITextView>
              <ZUIToggleSwitch
                aria-label={texts[title]}
                isOn={preferences[type]}
                showLoader={sending === type}
                disabled={sending !== undefined && sending !== type}
                testID={addPrefixToID(`${texts[title]}_switch`)}
                onToggle={(isOn) => {
                  logAnalytics(event(isOn ? 'on' : 'off'));
                  handleTogglePress(type, isOn);
                }}
              />
            </View>
          ))}
        </View>
      </View>
      {hasMarketChoice && preferences.marketMovementAlertsForHoldings && (
        <View style={styles.section}>
          <SectionHead
            title={texts.performance_title}
            description={texts.performance_description}
          />
          <EnabledMarketsPill
            markets={markets}
            selected={selected}
            disabled={sending !== undefined}
            onConfirm={(choice) =>
              handleTogglePress(AlertTypesEnum.PERFORMANCE_ALERTS_FOR_HOLDINGS, choice)
            }
          />
        </View>
      )}
      <AlertPopup {...popup} />
    </View>
  );
}

function SectionHead({ title, description }: { title: string; description: string }) {
  const styles = useStyles();
  const color = 'materialOnSurfaceVariant';
  return (
    <View style={styles.head}>
      <ZUITextView upperCase role="heading" variant="Label1-Wide" testID={testIDs.SECTION_TITLE}>
        {title}
      </ZUITextView>
      <ZUITextView variant="Body-Regular-Sm" color={color} testID={testIDs.SECTION_DESCRIPTION}>
        <Interpolate
          str={description}
          values={{ percent: MOVEMENT_ALERT_PERCENT }}
          components={{ Bold: <ZUITextView variant="Body-Bolder-Sm" color={color} /> }}
        />
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  fill: { flex: 1 },
  page: { gap: spacing.s6, padding: spacing.s4 },
  section: { gap: spacing.s3 },
  head: { gap: spacing.s1 },
  link: { color: colors.B07, textDecorationLine: 'underline' },
  card: {
    paddingHorizontal: spacing.s4,
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.materialOutlineVariant,
    backgroundColor: colors.W02,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, minHeight: 60 },
  divided: { borderTopWidth: 1, borderTopColor: colors.B06 },
}));
