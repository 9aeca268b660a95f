import { Fragment } from 'react';
import { View } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { DATE_WITH_ORDINAL_FORMAT } from '@/localisation/dates';
import { interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { useBrokerageDateFormatters } from '@/store/products/useBrokerageDateFormatters';
import type { MarketPricing } from '@/store/trade-account/accountDataThunks';
import { getIsAtKycCompleted } from '@/store/user/selectors';
import { AppImage } from '@/ui/images/AppImage';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { CloudPicture } from './CloudPicture';
import { PromoView } from './PromoView';
import { RemainingFreeTradesView } from './RemainingFreeTradesView';

/** More than that are as good as unlimited, and no number to count down. */
const MOST_FREE_TRADES = 100;

/** What trading in one market costs. */
export function CountryPricing({ data }: { data: MarketPricing }) {
  const styles = useStyles();
  const texts = useActTranslations().pricing_screen;
  const { getGeoDateString } = useBrokerageDateFormatters();
  const kycCompleted = useAppSelector(getIsAtKycCompleted);
  const { title, subTitle, logoUrl, promoData, footer } = data;
  const count = data.remainingFreeTrades;
  const date = getGeoDateString(data.freeTradesNextTopUpDate, DATE_WITH_ORDINAL_FORMAT);
  return (
    <View testID="countryPricing" style={styles.card}>
      <View style={styles.clouds}>
        <CloudPicture />
      </View>
      <View style={styles.header}>
        <AppImage source={{ uri: logoUrl }} style={styles.flag} />
        <View style={styles.titles}>
          <ZUITextView upperCase role="heading" variant="Label2-Wide">
            {title}
          </ZUITextView>
          {Boolean(subTitle) && (
            <ZUITextView upperCase variant="Caption2-Semi" color="B03">
              {subTitle}
            </ZUITextView>
          )}
        </View>
      </View>
      <ZUIDivider />
      {kycCompleted && typeof count === 'number' && count <= MOST_FREE_TRADES && (
        <RemainingFreeTradesView
          count={count}
          remainingFreeTradesText={texts.free_trades_remaining_text}
          topupText={interpolate(texts.topup_text, { date })}
        />
      )}
      {promoData.map((promo, index) => (
        // The server sends the whole list anew.
        <Fragment key={index}>
          {index > 0 && <ZUIDivider />}
          <PromoView {...promo} dataIndex={index} kycCompleted={kycCompleted} />
        </Fragment>
      ))}
      {Boolean(footer) && (
        <ZUITextView variant="Caption2-Reg" color="B03">
          {footer}
        </ZUITextView>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ card, spacing }) => ({
  card: {
    ...card,
    gap: spacing.s4,
    padding: spacing.s4,
    overflow: 'hidden',
  },
  clouds: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 96,
    pointerEvents: 'none',
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  flag: { width: 24, height: 16, borderRadius: 2 },
  titles: { flex: 1 },
}));
