import { type StyleProp, View, type ViewStyle } from 'react-native';

import { RecurringBuyTypeEnum } from '@/constants/money';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular } from '@/forms-charts/icons/phosphor/pencil-simple';
import { formatCurrencyAmount } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { DATE_FORMAT } from '@/localisation/dates';
import { Interpolate, interpolate } from '@/localisation/interpolate';
import { type EventTable, numbered } from '@/services/analytics/eventTable';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useBrokerageDateFormatters } from '@/store/products/useBrokerageDateFormatters';
import { dayOf, frequencyOf } from '@/trade/orders/recurring/frequencies';
import type { RecurringOrder } from '@/trade/orders/store/recurringOrders';
import { TickerLogoView } from '@/trade/security/components/TickerLogoView';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { useSplit } from '@/ui/surfaces/useSplit';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { recurringOrderCardTestIDs as testIDs } from './testIds';

const EVENTS = {
  editClick: (ticker) => [
    'recurring_buy_clicks',
    'tr_recurring_buy_edit_click',
    numbered(ticker),
    'Recurring Buy page edit click',
  ],
} satisfies EventTable;

const Pencil = createIcon(regular, phosphor);

interface RecurringBuyOrderCardProps {
  order: RecurringOrder;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  showEdit?: boolean;
  editModal?: (order: RecurringOrder) => void;
}

export function RecurringBuyOrderCard({
  order,
  style,
  onPress,
  showEdit = false,
  editModal,
}: RecurringBuyOrderCardProps) {
  const styles = useStyles();
  const split = useSplit();
  const { general, recurring_buy_screen, trade_screen } = useActTranslations();
  const { getGeoDateString } = useBrokerageDateFormatters();
  const { name, ticker, country, currency, value, recurrences } = order;
  const type = frequencyOf(order);
  const day = dayOf(order);
  const repetition =
    day || type === RecurringBuyTypeEnum.DAILY
      ? general.recurringBuy.repetition_texts[type]
      : trade_screen.dropdown_text.frequency_captions[type];

  return (
    <AnimatedRipple
      role="link"
      aria-label={undefined}
      testID={testIDs.RECURRING_BUY_ORDER_CARD}
      style={[styles.card, style]}
      onPress={onPress}
    >
      <TickerLogoView ticker={ticker} country={country} />
      <View style={styles.body}>
        <View style={split.row}>
          <ZUITextView
            variant="Sub3-Semi"
            numberOfLines={2}
            testID={testIDs.TITLE}
            style={split.start}
          >
            {name}
          </ZUITextView>
          <ZUITextView variant="Sub3-Semi" style={styles.amount}>
            {formatCurrencyAmount(value, currency)}
          </ZUITextView>
        </View>
        <View style={styles.line}>
          <View style={styles.body}>
            <ZUITextView variant="Caption1-Reg">
              <Interpolate
                str={repetition}
                values={{ day }}
                components={{ buy: <ZUITextView upperCase variant="Caption1-Semi" color="GR02" /> }}
              />
            </ZUITextView>
            <ZUITextView variant="Caption1-Reg" color="B03" testID={testIDs.NEXT_ORDER_TEXT}>
              {general.next_order_on_text + getGeoDateString(recurrences.first, DATE_FORMAT)}
            </ZUITextView>
          </View>
          {showEdit && (
            <ZUIIconButton
              icon={Pencil}
              size={20}
              iconColor="B07"
              hitSlop={20}
              aria-label={interpolate(recurring_buy_screen.options_label, { name })}
              testID={testIDs.EDIT_CTA}
              onPress={() => {
                logAnalytics(EVENTS.editClick(ticker));
                editModal?.(order);
              }}
            />
          )}
        </View>
      </View>
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ colors, fonts, radius, spacing }) => ({
  card: {
    flexDirection: 'row',
    gap: spacing.s3,
    padding: spacing.s4,
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.materialOutlineVariant,
    backgroundColor: colors.W02,
  },
  body: { flex: 1, gap: spacing.s1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  amount: fonts.figures,
}));
