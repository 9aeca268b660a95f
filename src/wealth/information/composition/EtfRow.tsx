/*
 * Draws one ETF of an editable mix as a card that can be swiped to delete. At its right stands a
 * delete button in edit mode, else the allocation, which is a button until it is pressed and a
 * text input while its value is defined. The row keeps no text of its own: pressing, typing and
 * closing go up through the callbacks, and the new value comes back as a prop. Blur and a raised
 * setEditedValue close the input by the same function.
 */
import { type Ref, useEffect, useEffectEvent } from 'react';
import { Keyboard, TextInput, View } from 'react-native';

import { Routes } from '@/constants/routes';
import { Trash } from '@/forms-charts/icons/Trash';
import { getNumberWithPercentSign } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useTypedAmount } from '@/ui/fields/useTypedAmount';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { SwipeRow, type SwipeRowHandle } from '@/ui/surfaces/SwipeRow';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { textScaling, typescale } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';
import type { SelectedEtf } from '@/wealth/catalogue/store/records';

import { BaseEtfCard } from './BaseEtfCard';
import { testIDs } from './etfCardTestIds';
import { keepDigitsAndMarks } from './useAllocationEditor';
import { useOpenEtf } from './useOpenEtf';

interface EtfRowProps {
  etf: SelectedEtf;
  /** Its position in the list. */
  ind: number;
  portfolioType: string;
  /**
   * Handed to the ETF page on opening; the row's own colours come from the theme around it.
   */
  isThemeDark?: boolean;
  isEditComposition?: boolean;
  /** A delete button stands in place of the allocation. */
  editMode: boolean;
  /** What the input shows; undefined while it is closed. */
  value?: number | string;
  setValue: (text: string) => void;
  /**
   * Opens the input of the given ETF, starting from the share as it is displayed, percent sign
   * included.
   */
  editReturnPercentage: (displayText: string, symbol: string) => void;
  /** Closes the input; with the allocation that stays unless a number was typed. */
  update: (fallback: SelectedEtf['allocation']) => void;
  /**
   * Takes the position, not the symbol, so ind must match the order of the list that the callback
   * deletes from.
   */
  deleteEtf: (position: number) => void;
  /** Each rise asks the row to close its input. */
  setEditedValue?: number;
  /**
   * Reaches the SwipeRow, and is split from the other props so that they can be spread into
   * Allocation without it.
   */
  ref?: Ref<SwipeRowHandle>;
}

const ownIds = addPackage({ DELETE_CTA: 'delete_icon' });

/** An ETF of the cart: its allocation can be typed in, and a swipe reveals a way to delete it. */
export function EtfRow({ ref, ...row }: EtfRowProps) {
  const { etf, portfolioType, isThemeDark, isEditComposition, editMode } = row;
  const styles = useStyles();
  const texts = useTranslations().composition_screen.allocation_editor;
  const openEtf = useOpenEtf();
  const deleteLabel = interpolate(texts.delete_label, { name: etf.displayName ?? etf.name });
  // Shared by the swipe and the edit mode's button, so both delete the same way.
  const remove = () => row.deleteEtf(row.ind);
  return (
    // Screen readers and keyboards delete in the list's edit mode.
    <SwipeRow
      isSwipeOnly
      ref={ref}
      deleteLabel={deleteLabel}
      deleteTestID={ownIds.DELETE_CTA}
      onDelete={remove}
    >
      <BaseEtfCard
        etf={etf}
        portfolioType={portfolioType}
        onViewMore={() =>
          openEtf({
            isThemeDark,
            portfolioType,
            etf,
            showAddRemoveEtfCta: true,
            previousScreen: Routes.CUSTOM_PORTFOLIO_DATA,
            isEditComposition,
          })
        }
        rigtActionComponent={
          editMode ? (
            <ZUIIconButton
              icon={Trash}
              iconColor="R02"
              aria-label={deleteLabel}
              variant="dark"
              testID={testIDs.DELETE_CTA}
              style={styles.remove}
              onPress={remove}
            />
          ) : (
            <Allocation {...row} />
          )
        }
      />
    </SwipeRow>
  );
}

/**
 * Mounted only outside edit mode, so switching the mode on removes an open input.
 */
function Allocation({
  etf,
  value,
  setValue,
  editReturnPercentage,
  update,
  setEditedValue = 0,
}: EtfRowProps) {
  const styles = useStyles();
  const texts = useTranslations().composition_screen.allocation_editor;
  // Follows the text in the input, or an empty one while it is closed. It is a hook, so it has to
  // run before the early return below.
  const readAmount = useTypedAmount(String(value ?? ''));
  const name = etf.displayName ?? etf.name;
  // An allocation of zero, an empty one or one that isn't a number is shown as 0.00.
  const share = getNumberWithPercentSign(Number(etf.allocation) ? etf.allocation : '0.00');
  // Does nothing on a closed row. This matters because a request reaches every row, and because a
  // blur may follow a close that has already happened.
  const close = () => {
    if (value !== undefined) update(etf.allocation);
  };
  // Reads the latest value and update without making them dependencies of the effect. If they
  // were, then after a first request each typed character would run the effect again and close the
  // input.
  const onCloseRequest = useEffectEvent(close);
  // The initial 0 is no request. The effect also runs on mount, where a count above 0 left from
  // earlier finds the row closed and changes nothing.
  useEffect(() => {
    if (setEditedValue > 0) onCloseRequest();
  }, [setEditedValue]);

  // Compared with undefined and not tested for being empty, else clearing the text would close the
  // input in the middle of typing.
  if (value === undefined) {
    return (
      <AnimatedRipple
        role="button"
        aria-label={interpolate(texts.change_label, { name, share })}
        testID={testIDs.EDIT_PRESS_CTA}
        onPress={() => editReturnPercentage(share, etf.symbol)}
        style={styles.box}
      >
        <ZUITextView variant="Sub3-Semi" maxFontSizeMultiplier={textScaling.controlLabel}>
          {share}
        </ZUITextView>
      </AnimatedRipple>
    );
  }
  return (
    <View style={[styles.box, styles.openBox]}>
      <TextInput
        autoFocus
        selectTextOnFocus
        aria-label={interpolate(texts.input_label, { name })}
        keyboardType="decimal-pad"
        returnKeyType="done"
        maxLength={'100.00'.length}
        maxFontSizeMultiplier={1}
        value={String(value)}
        onChangeText={(text) => {
          // A text such as 33,333 fits the six characters but is read as 33333, so it is dropped
          // and the input keeps its former value. The negated test lets text through that isn't a
          // number yet, which a plain "less than 1000" would block.
          const typed = readAmount(keepDigitsAndMarks(text));
          // Three decimals behind a comma would read as thousands.
          if (!(Number(typed) >= 1000)) setValue(typed);
        }}
        onSubmitEditing={Keyboard.dismiss}
        onBlur={close}
        style={styles.input}
      />
      <ZUITextView variant="Sub3-Semi" maxFontSizeMultiplier={1}>
        %
      </ZUITextView>
    </View>
  );
}

/**
 * The closed button and the open input share box, so both have the same height and least width;
 * openBox only thickens the border.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 71,
    height: 40,
    paddingHorizontal: spacing.s1,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.B07,
  },
  openBox: { borderWidth: 2 },
  input: {
    ...typescale['Sub3-Semi'],
    width: 44,
    height: '100%',
    padding: 0,
    color: colors.B01,
    textAlign: 'right',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  remove: { width: 40, height: 40 },
}));
