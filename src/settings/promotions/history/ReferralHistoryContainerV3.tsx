/*
 * Lists each applied code as a card and opens a bottom sheet with the rewards of the pressed one.
 * Where V2 flattens rewards into rows, this list uses the promos as the store holds them. A single
 * state value, the opened promo, drives the sheet: a press sets it and the sheet's hideInfoModal
 * clears it.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { useLocale } from '@/localisation/context';
import { COMMON_FULL_DATE_FORMAT, getBrokerageDateString } from '@/localisation/dates';
import { REFERRAL_HISTORY_EVENTS } from '@/services/analytics/account';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import type { Promo } from '@/store/user/records';
import { getUserReferralHistory } from '@/store/user/selectors';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { useSplit } from '@/ui/surfaces/useSplit';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { LongList } from '@/ui/wrappers/LongList';

import { EmptyUserHistoryComponent } from './EmptyUserHistoryComponent';
import { ReferralItemDetailBottomSheet } from './ReferralItemDetailBottomSheet';

/** A card for each code. It opens the state of each reward that came with the code. */
export function ReferralHistoryContainerV3() {
  const styles = useStyles();
  // Undefined means closed, so there is no separate visibility flag to keep in step.
  const [opened, setOpened] = useState<Promo>();
  const { userPromos, promoStatusDescription } = useAppSelector(getUserReferralHistory);
  // Catches undefined as well as an empty array. It must follow the hooks, or their order would
  // change once a code arrives.
  if (!userPromos?.length) return <EmptyUserHistoryComponent />;
  // Sends the same event as the V2 list does for its explanations.
  const open = (promo: Promo) => {
    logAnalytics(REFERRAL_HISTORY_EVENTS.promoDetailsClick());
    setOpened(promo);
  };
  // The code alone is the key, so it has to be unique among userPromos. The sheet stays mounted
  // beside the list even when nothing is opened, which lets it hold its last content while it
  // closes.
  return (
    <>
      <LongList
        data={userPromos}
        keyExtractor={({ code }) => code}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => <PromoCard promo={item} onPress={() => open(item)} />}
      />
      <ReferralItemDetailBottomSheet
        promoData={opened}
        promoStatusDescription={promoStatusDescription}
        hideInfoModal={() => setOpened(undefined)}
      />
    </>
  );
}

/**
 * The whole card is the button; the status text and the caret have no handler of their own.
 */
function PromoCard({ promo, onPress }: { promo: Promo; onPress: () => void }) {
  const styles = useStyles();
  const split = useSplit();
  const { appCountry, strings } = useLocale();
  return (
    <AnimatedRipple role="button" aria-label={undefined} style={styles.card} onPress={onPress}>
      <View style={split.row}>
        <View style={[split.start, styles.code]}>
          <ZUITextView variant="Sub3-Semi">{promo.code}</ZUITextView>
          <ZUITextView variant="Caption1-Reg" color="B03">
            {getBrokerageDateString(promo.appliedDate, appCountry, COMMON_FULL_DATE_FORMAT)}
          </ZUITextView>
        </View>
        <ZUITextView variant="Caption1-Semi" color="B07">
          {strings.referral_history_screen.view_status_cta}
        </ZUITextView>
      </View>
      <ZUIIcon source={CaretRight} size={16} color="B07" />
    </AnimatedRipple>
  );
}

/**
 * The theme's `card` is spread first, so the properties after it win where both set the same one.
 */
const useStyles = makeStyles(({ card, spacing }) => ({
  list: { gap: spacing.s3, padding: spacing.s4 },
  card: {
    ...card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    padding: spacing.s4,
  },
  code: { gap: spacing.s1 },
}));
