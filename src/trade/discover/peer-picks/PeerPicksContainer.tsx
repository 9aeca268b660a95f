import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { startTransaction } from '@/services/tracing';
import { useAppSelector } from '@/store/hooks';
import { fetchPeerPicksData } from '@/store/trade-account/accountDataThunks';
import { selectPeerPicks } from '@/store/trade-account/selectors';
import { useBackLabel } from '@/ui/bars/useBackLabel';
import { CheckboxWithLabel } from '@/ui/controls/CheckboxWithLabel';
import { FullScreenLoader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { type BubbleItem, BubbleView } from './BubbleView';
import { CategoryButtons } from './CategoryButtons';
import { type Category, getCategories } from './getCategories';
import { HowThisWorks } from './HowThisWorks';
import { PEER_PICKS_EVENTS } from './peerPicksEvents';
import { testIDs } from './testIDs';

const countHeld = ({ items }: Category) => items.filter((item) => item.isInHoldings).length;
const labelsOf = (category: Category) =>
  [category.name, category.items.length, countHeld(category)] as const;

export function PeerPicksContainer() {
  const picks = useAppSelector(selectPeerPicks);
  const { isLoading, hasFailed, retry } = useStoreLoad(fetchPeerPicksData(), {
    refreshOnFocus: true,
  });
  if (!picks && isLoading) return <FullScreenLoader theme="at" />;
  if (!picks && hasFailed) return <LoadFailed onRetry={retry} />;
  const categories = picks ? getCategories(picks) : [];
  return categories[0] ? <Picks categories={categories} first={categories[0]} /> : <NoPicks />;
}

function Picks({ categories, first }: { categories: Category[]; first: Category }) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const texts = useActTranslations().peer_picks_screen;
  const [chosen, setChosen] = useState<string>();
  const [showsHoldings, setShowsHoldings] = useState(true);
  const logLoad = useEffectEvent(() =>
    logAnalytics(PEER_PICKS_EVENTS.screenLoad(...labelsOf(first))),
  );
  useEffect(() => logLoad(), []);

  const category = categories.find(({ name }) => name === chosen) ?? first;
  const items = category.items.filter((item) => showsHoldings || !item.isInHoldings);
  const choose = (next: Category) => {
    setChosen(next.name);
    logAnalytics(PEER_PICKS_EVENTS.categoryButtonClick(...labelsOf(next)));
  };
  const switchHoldings = (isOn: boolean) => {
    setShowsHoldings(isOn);
    logAnalytics(PEER_PICKS_EVENTS.myHoldingsClick());
  };
  const open = ({ stockId, symbol, value, isInHoldings }: BubbleItem) => {
    startTransaction(SENTRY_TRANSACTIONS.STOCK_DETAILS);
    navigation.push(ActRoutes.STOCK_DETAILS, {
      securityId: stockId,
      sourceScreen: ActRoutes.PEER_PICKS_SCREEN,
    });
    logAnalytics(PEER_PICKS_EVENTS.bubbleClick(symbol, value, isInHoldings));
  };

  return (
    <ScrollView testID={testIDs.CONTAINER} contentContainerStyle={styles.page}>
      <ZUITextView color="B03" style={styles.inset}>
        {texts.description_text}
      </ZUITextView>
      <CategoryButtons categories={categories} selected={category.name} onSelect={choose} />
      <View testID={testIDs.CHECKBOX_VISIBILITY} style={[styles.inset, styles.holdings]}>
        {countHeld(category) > 0 && (
          <CheckboxWithLabel
            label={texts.show_my_holdings_text}
            labelProps={{
              testID: testIDs.HOLDINGS_LABEL,
              variant: 'Body2-Reg',
              style: styles.label,
            }}
            style={styles.checkbox}
            value={showsHoldings}
            testID={testIDs.CHECKBOX}
            onChange={switchHoldings}
          />
        )}
      </View>
      <View testID={testIDs.BUBBLE_VIEW}>
        {items.length > 0 ? (
          <BubbleView key={category.name} items={items} onPress={open} />
        ) : (
          <ZUITextView color="B03" style={styles.message}>
            {texts.all_held_text}
          </ZUITextView>
        )}
      </View>
      <HowThisWorks />
    </ScrollView>
  );
}

function NoPicks() {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const { empty_text } = useActTranslations().peer_picks_screen;
  const backLabel = useBackLabel();
  return (
    <View testID={testIDs.CONTAINER} style={styles.inset}>
      <ZUITextView variant="Price4-Reg" style={styles.message}>
        {empty_text}
      </ZUITextView>
      <ZUIButton
        variant="outlined"
        testID={testIDs.BACK_BUTTON}
        onPress={() => navigation.goBack()}
      >
        {backLabel}
      </ZUIButton>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { gap: spacing.s4, paddingTop: spacing.s2, paddingBottom: spacing.s8 },
  inset: { marginHorizontal: spacing.s4 },
  holdings: { minHeight: 44, alignItems: 'flex-end', justifyContent: 'center' },
  checkbox: { alignItems: 'center', minHeight: 44 },
  label: { flexGrow: 0, flexBasis: 'auto', marginLeft: -spacing.s2 },
  message: { marginVertical: spacing.s16, marginHorizontal: spacing.s4, textAlign: 'center' },
}));
