import { View } from 'react-native';

import { DERIVATIVE, SecurityTypeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { BasketHeaderLabel } from '@/trade/orders/entry/basket/BasketHeaderLabel';
import { TickerLogoView } from '@/trade/security/components/TickerLogoView';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import type { ReviewedOrder } from './useOrderEstimate';

/** What the order is about, and whether it buys or sells. */
export function ReviewHeader({
  security,
  orderSide,
}: Pick<ReviewedOrder, 'security' | 'orderSide'>) {
  const styles = useStyles();
  const { side_text } = useActTranslations().trade_screen.order_confirm_modal;
  return (
    <View style={styles.row}>
      {security.securityType === SecurityTypeEnum.BASKET ? (
        <View style={styles.name}>
          <BasketHeaderLabel title={security.name} badges={[security.country]} />
        </View>
      ) : (
        <>
          {security.assetClass !== DERIVATIVE && (
            <TickerLogoView ticker={security.ticker} country={security.country} />
          )}
          <ZUITextView variant="Sub3-Semi" style={styles.name}>
            {security.name}
          </ZUITextView>
        </>
      )}
      <ZUITextView upperCase variant="Label4-Wide" color="B02" style={styles.side}>
        {side_text[orderSide]}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingVertical: spacing.s3,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.B06,
  },
  name: { flex: 1 },
  side: {
    paddingHorizontal: spacing.s2,
    paddingVertical: spacing.s1,
    overflow: 'hidden',
    borderRadius: radius.s,
    backgroundColor: colors.B06,
  },
}));
