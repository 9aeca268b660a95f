/*
 * Lets the customer edit a draft of the sort order and filters in a bottom sheet, and hands it
 * over only when the apply button is pressed. The tabs pick which panel is shown: the sort orders,
 * or the options of one filter section. Each panel is controlled, so it gets its values from the
 * draft and reports changes back, and the helpers from `choices` turn these into a new draft. What
 * is shown and applied is the draft completed with the default period.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { arrowKeys } from '@/ui/press/arrowKeys';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import {
  type Choices,
  chooseOrder,
  choosePeriod,
  type FilterSection,
  getOrder,
  getPeriod,
  NO_CHOICES,
  setAllSelected,
  setTicks,
  type SortChoice,
  type SortKind,
  withDefaultPeriod,
} from './choices';
import { MultiSelect } from './MultiSelect';
import { SortBy } from './SortBy';
import { testIds } from './testIds';

interface PanelsProps {
  sections: readonly FilterSection[];
  sorts: readonly SortKind[];
  /** Each opening starts from these. */
  applied: Choices;
  /**
   * Gets the draft with the default period filled in, so `sortList` can hold a period that the
   * customer never picked.
   */
  onApply: (choices: Choices) => void;
}

interface FilterPopupProps extends PanelsProps {
  isVisible: boolean;
  /** What wasn't applied is forgotten. */
  onClose: () => void;
}

/** In place of a filter section's index. */
const SORT = -1;

/** Where the ETF list's order and filters are chosen. */
export function FilterPopup({ isVisible, onClose, ...panels }: FilterPopupProps) {
  const styles = useStyles();
  const texts = useTranslations().select_etf_popup_screen;
  return (
    <ZUIBottomSheet
      isVisible={isVisible}
      title={texts.caption}
      scrollable={false}
      avoidKeyboard
      testID={testIds.CONTAINER}
      closeBtnTestID={testIds.CLOSE}
      style={styles.sheet}
      titleBarStyle={styles.title}
      onDismiss={onClose}
    >
      <Panels {...panels} />
    </ZUIBottomSheet>
  );
}

/**
 * The draft lives here and not in FilterPopup, so it lasts as long as this component stays mounted
 * inside the sheet.
 */
function Panels({ sections, sorts, applied, onApply }: PanelsProps) {
  const styles = useStyles();
  const { select_etf_popup_screen: texts, select_etf_screen } = useTranslations();
  const isTextLarge = useLargeText();
  // Either SORT or an index into `sections`.
  const [active, setActive] = useState(SORT);
  // `applied` is read on mount only. A change of it while the panels are mounted doesn't reach the
  // draft.
  const [draft, setDraft] = useState(applied);
  // The search words by section key. They survive a switch of tabs, but are no part of the choices
  // and are never applied.
  const [words, setWords] = useState<Record<string, string>>({});
  // Derived on each render and not stored, so a reset or an order that forgets the period brings
  // the default back without further steps.
  const choices = withDefaultPeriod(draft, sorts);
  // SORT is -1, where an array has no element, so `section` is undefined and the sort panel is
  // shown.
  const section = sections[active];

  // Builds on `choices`, so a default period that is on show counts as chosen. With default A, the
  // list is [A]; picking B makes it [A, B], where the last period wins, and then an order by past
  // returns makes it [order, B].
  const forCheckBoxValue = (order: SortChoice) => setDraft(chooseOrder(choices, order));
  // Clears the draft and the search words, but keeps the open tab. Nothing reaches the list until
  // the choices are applied.
  const reset = () => {
    setDraft(NO_CHOICES);
    setWords({});
  };

  const renderItem = (name: string, index: number) => (
    <AnimatedRipple
      key={name}
      role="tab"
      aria-label={undefined}
      aria-selected={index === active}
      scaleOnPress={false}
      throttleTime={0}
      testID={testIds.FILTER_CATEGORY}
      style={[styles.entry, index === active && styles.activeEntry]}
      onPress={() => setActive(index)}
    >
      <ZUITextView variant="Sub2-Semi" color="B02">
        {name}
      </ZUITextView>
    </AnimatedRipple>
  );
  // One press in MultiSelect can report both ticks and select-all. Both setters therefore update
  // from `now`: built on the `choices` of this render, the second would overwrite the first. The
  // key gives each section its own instance, so one section's scroll position isn't carried over
  // to the next.
  const filterOptions = section ? (
    <MultiSelect
      key={section.key}
      data={section.values}
      showSearchBar={section.showSearchBar}
      defaultSelected={choices.selectedOptions[section.key]}
      onSelectItem={(ticks) => setDraft((now) => setTicks(now, section.key, ticks))}
      isAllSelected={choices.allSelected[section.key]}
      setIsAllSelected={(isOn) => setDraft((now) => setAllSelected(now, section.key, isOn))}
      defaultFilterSearchKeyWord={words[section.key]}
      setFilterSearchKeyWord={(typed) => setWords({ ...words, [section.key]: typed })}
    />
  ) : (
    <ScrollView nestedScrollEnabled>
      <SortBy
        data={{ values: sorts }}
        checkBoxValue={getOrder(choices)}
        setCheckBoxValue={forCheckBoxValue}
        yearSelect={getPeriod(choices)?.label ?? ''}
        setYearSelect={(period) => setDraft(choosePeriod(choices, period))}
      />
    </ScrollView>
  );

  return (
    <>
      <View style={[styles.panels, isTextLarge && styles.stacked]}>
        <ScrollView
          nestedScrollEnabled
          role="tablist"
          {...arrowKeys('tab')}
          style={!isTextLarge && styles.column}
        >
          {renderItem(select_etf_screen.sort_by_text, SORT)}
          {sections.map(({ name }, index) => renderItem(name, index))}
        </ScrollView>
        <View role="tabpanel" style={[styles.panel, !isTextLarge && styles.beside]}>
          {filterOptions}
        </View>
      </View>
      <View testID={testIds.FOOTER} style={styles.footer}>
        <ZUIButton uppercase variant="outlined" containerStyle={styles.button} onPress={reset}>
          {texts.reset_cta}
        </ZUIButton>
        <ZUIButton
          uppercase
          testID={testIds.APPLY_CTA}
          containerStyle={styles.button}
          onPress={() => onApply(choices)}
        >
          {texts.apply_cta}
        </ZUIButton>
      </View>
    </>
  );
}

/**
 * `panels` asks for a height of 400 but may shrink, so that the footer with its buttons keeps its
 * place in a lower sheet. With large text the tabs and the options stand one above the other, and
 * the fixed column width is dropped.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  sheet: { padding: 0, borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  title: { padding: spacing.s4, marginBottom: 0 },
  panels: {
    height: 400,
    flexShrink: 1,
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.B05,
  },
  // Both then scroll with the sheet.
  stacked: { height: 'auto', flexDirection: 'column' },
  column: { width: 138, flexGrow: 0 },
  entry: { padding: spacing.s4 },
  activeEntry: { backgroundColor: colors.B06 },
  panel: { backgroundColor: colors.B06 },
  beside: { flex: 1 },
  footer: { flexDirection: 'row', gap: spacing.s3, padding: spacing.s4 },
  button: { flex: 1 },
}));
