/*
 * Lists the basket's portfolios by category and lets the user change, remove, add or reset their
 * shares. A press on a row stores a selection and opens either the keypad or, for a dormant
 * portfolio that is out, a question that leads on to the keypad. The sheets' answers are
 * dispatched by the entry's index in the flat list, and the changed basket comes back through the
 * data prop. Themes are chosen on a screen of their own, reached from the category's edit link or
 * from the banner.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useSubmit } from '@/app/product/useSubmit';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch } from '@/store/hooks';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { spacing } from '@/ui/theme/tokens';
import { Satellite } from '@/wealth/catalogue/select-portfolio/flowTypes';
import { entriesOf, keyOf, mixOf, totalOf, WHOLE } from '@/wealth/catalogue/store/basketEntries';
import type { RecommenderData } from '@/wealth/catalogue/store/basketSelectors';
import type { RecommendedPortfolio } from '@/wealth/catalogue/store/records';
import { updateRecommenderData } from '@/wealth/catalogue/store/requests';
import { setRecommenderAllocations, updateRecAllocation } from '@/wealth/catalogue/store/slice';
import { withoutDormant } from '@/wealth/catalogue/store/withoutDormant';
import { RECOMMENDER_EVENTS } from '@/wealth/create/recommender/events';
import type { Look } from '@/wealth/create/recommender/look';
import { RecText } from '@/wealth/create/recommender/RecText';
import { Panel } from '@/wealth/create/recommender/results/Panel';

import { AddThemeBanner } from './AddThemeBanner';
import { AllocationSheet } from './AllocationSheet';
import { BasketEntry } from './BasketEntry';
import { CategoryHeader } from './CategoryHeader';
import { QuestionSheet } from './QuestionSheet';
import { showBasketBanner } from './showBasketBanner';

interface ResultBasketProps {
  data: RecommenderData;
  componentTheme?: Look;
  isDashboardFlow?: boolean;
  /** The basket has been made already. */
  isViewBasket: boolean;
}

/** The entry as it was when its button was pressed: a sheet that closes goes on showing that. */
interface Selection {
  entry: RecommendedPortfolio;
  /**
   * Place in the flat list across all categories, not within one. It is what updateRecAllocation
   * is given to find the entry.
   */
  index: number;
  /** Counts the presses, so that each begins with an empty keypad. */
  turn: number;
}

/** The portfolios by category. Their shares are changed in the store; the page sends them. */
export function ResultBasket({
  data,
  componentTheme,
  isDashboardFlow,
  isViewBasket,
}: ResultBasketProps) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { submit } = useSubmit();
  const { basket: texts, dormant_sheet } = useTranslations().recommender_result;
  const [selected, setSelected] = useState<Selection>();
  // One value for both sheets, so they are never visible together. Closing clears this and leaves
  // the selection alone.
  const [sheet, setSheet] = useState<'numpad' | 'dormant'>();
  const closeSheet = () => setSheet(undefined);

  const { allocations, recommendedAllocationsWithAddedSatellitePortfolio: advice } = data;
  const entries = entriesOf(allocations);
  const themes = allocations.find(({ role }) => role === Satellite.SATELLITE_ROLE);
  // Stays undefined when the data brings no advice, and both the edit check and the reset below
  // depend on that.
  const afterReset = advice && withoutDormant(advice);
  // With advice, the basket counts as edited when its mix differs from what a reset would give.
  // Without it there is nothing to compare: a new basket then always offers the reset, and one
  // already made never does.
  const isEdited = afterReset ? mixOf(afterReset) !== mixOf(allocations) : !isViewBasket;

  function select(entry: RecommendedPortfolio) {
    logAnalytics(RECOMMENDER_EVENTS.EDIT_ALLOCATION_CLICK(isDashboardFlow, isViewBasket));
    // The search is by identity, so it relies on the rows and the flat list sharing the same entry
    // objects; a copy would give -1. The turn goes 1, 2, 3 with each press, even on the same row,
    // and as the sheet's key it mounts a fresh input.
    setSelected({ entry, index: entries.indexOf(entry), turn: (selected?.turn ?? 0) + 1 });
    // Only an entry that is both out and dormant raises the question. A dormant one still in the
    // basket goes straight to the keypad.
    setSheet(entry.isDisabled && entry.isDormant ? 'dormant' : 'numpad');
  }

  function removeFromRecommender({ entry, index }: Selection) {
    closeSheet();
    // Sends no share, only the flag.
    dispatch(updateRecAllocation({ index, isDisabled: true }));
    showBasketBanner(interpolate(texts.portfolio_removed, { portName: entry.title }));
  }

  function updateAllocationInStore({ entry, index }: Selection, share: number) {
    closeSheet();
    // A share of 0 takes the entry out, just as the remove button does. Any other, say 25, is
    // stored and also brings the entry in if it was out.
    dispatch(
      updateRecAllocation(
        share === 0
          ? { index, isDisabled: true }
          : { index, updatedAllocation: share, isDisabled: false },
      ),
    );
    // The entry is the one kept at the press, so its flag still tells how things stood before the
    // dispatch: out means it has now been added.
    const banner = entry.isDisabled ? texts.portfolio_added : texts.portfolio_updated;
    showBasketBanner(interpolate(banner, { portName: entry.title }));
  }

  function resetAllocations() {
    const onDone = () => showBasketBanner(texts.reset_banner);
    // A basket already made is reset in the store alone, so the banner can follow at once. In the
    // other cases the server is asked for the recommended shares, and the banner waits until
    // submit reports success.
    if (isViewBasket && afterReset) {
      dispatch(setRecommenderAllocations(afterReset));
      onDone();
      return;
    }
    submit(
      (done, failed) =>
        dispatch(
          updateRecommenderData({ resetToRecommendedAllocation: true }, done, false, failed),
        ),
      { lookAt: null, onDone },
    );
  }

  // Entries without a theme are dropped by the flatMap: X, null, Y becomes X, Y. Themes that are
  // switched off stay in the list, and a basket without the satellite category passes an empty
  // one.
  const navigateToSelectTheme = () =>
    navigate(Routes.SELECT_RECOMMENDER_THEME, {
      selectedThemes: themes?.portfolios.flatMap(({ theme }) => theme ?? []) ?? [],
      componentTheme,
    });

  // The edit link appears only on the themes category and only before the basket is made, while
  // the banner takes its place whenever that category is absent. The room for the keypad is worked
  // out from the current entries, leaving out the selected one by index: if WHOLE is 100 and the
  // others come to 70, it is 30, and it falls below 0 when they exceed the whole. Confirming the
  // dormant question swaps the sheet and keeps the same selection.
  return (
    <Panel componentTheme={componentTheme} style={styles.basket}>
      <View style={styles.header}>
        <RecText role="heading" variant="headline5">
          {texts.caption}
        </RecText>
        {isEdited && (
          <ZUITextButton size="small" onPress={resetAllocations}>
            {texts.reset_cta}
          </ZUITextButton>
        )}
      </View>
      {allocations.map((category) => (
        <View key={category.role} style={styles.category}>
          <CategoryHeader
            category={category}
            onEdit={category === themes && !isViewBasket ? navigateToSelectTheme : undefined}
          />
          {category.portfolios.map((entry) => (
            <BasketEntry
              key={keyOf(entry)}
              entry={entry}
              color={category.color}
              onPress={() => select(entry)}
            />
          ))}
        </View>
      ))}
      {!themes && (
        <AddThemeBanner
          text={texts.add_theme_text}
          tooltip_caption={texts.add_theme_tooltip_caption}
          tooltip_desc={texts.add_theme_tooltip_desc}
          componentTheme={componentTheme}
          isDashboardFlow={isDashboardFlow}
          isViewBasket={isViewBasket}
          onClick={navigateToSelectTheme}
        />
      )}
      {selected && (
        <>
          <AllocationSheet
            key={selected.turn}
            isVisible={sheet === 'numpad'}
            entry={selected.entry}
            room={WHOLE - totalOf(entries.filter((_, index) => index !== selected.index))}
            onConfirm={(share) => updateAllocationInStore(selected, share)}
            onRemove={() => removeFromRecommender(selected)}
            onDismiss={closeSheet}
          />
          <QuestionSheet
            isVisible={sheet === 'dormant'}
            texts={{
              ...dormant_sheet,
              text: interpolate(dormant_sheet.text, { portName: selected.entry.title }),
            }}
            onConfirm={() => setSheet('numpad')}
            onDismiss={closeSheet}
          />
        </>
      )}
    </Panel>
  );
}

const styles = StyleSheet.create({
  basket: { gap: spacing.s5 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  category: { gap: spacing.s2 },
});
