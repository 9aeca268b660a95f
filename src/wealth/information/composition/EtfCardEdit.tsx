/*
 * Shows an editable mix: a header with the total and a button for the delete mode, then one row
 * per ETF. useAllocationEditor supplies the ETFs, the single open edit and the steps that change
 * them; the rows hold no typed text themselves and report back through those steps. The page is
 * told when typing starts and stops, and can end it by raising setEditedValue, which is passed on
 * to every row and acted on by the one that is open.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { Trash } from '@/forms-charts/icons/Trash';
import { getNumberWithPercentSign } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { Announced } from '@/ui/feedback/Announced';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { makeStyles } from '@/ui/theme/useTheme';
import { sum } from '@/utils/decimal';
import { getEtfsTotalAllocation } from '@/wealth/catalogue/store/selectors';

import { testIDs } from './etfCardTestIds';
import { EtfRow } from './EtfRow';
import { useAllocationEditor } from './useAllocationEditor';

interface EtfCardProps {
  /** Under which the store keeps the mix. */
  portfolioType: string;
  isThemeDark?: boolean;
  /**
   * Passed through the rows to the ETF page that they open; it changes nothing in this list.
   */
  isEditComposition?: boolean;
  /** Told whether an allocation is being typed. */
  setEditModeToggle?: (isTyping: boolean) => void;
  /** Each rise takes what is typed and closes the input. */
  setEditedValue?: number;
}

/** The ETFs of a mix with their allocations to edit, under their total. */
export function EtfCard({ setEditModeToggle, ...shared }: EtfCardProps) {
  const styles = useStyles();
  const texts = useTranslations().composition_screen.allocation_editor;
  // There is one edit for the whole list, a symbol with its value, so opening a second row
  // replaces the first.
  const { etfs, edit, ...steps } = useAllocationEditor(shared.portfolioType);
  const [editMode, setEditMode] = useState(false);
  // Looked up in the list rather than read from edit alone: once the ETF being typed in is
  // deleted, no input is left and this turns false, even if edit still names it.
  const isTyping = etfs.some(({ symbol }) => symbol === edit?.symbol);
  // The cleanup reports false when typing ends and also when the list unmounts while an input is
  // open, so the page isn't left thinking that someone types. A callback that is new on each
  // render would be told false and then true every time; pass a stable one.
  useEffect(() => {
    if (!isTyping) return;
    setEditModeToggle?.(true);
    return () => setEditModeToggle?.(false);
  }, [isTyping, setEditModeToggle]);

  // The open input is closed first, because in edit mode a delete button takes its place in the
  // row. No fallback is passed here, unlike in the rows' own calls.
  const toggleEditMode = () => {
    steps.onUpdate();
    setEditMode(!editMode);
  };
  return (
    <ThemeScope isDark={shared.isThemeDark}>
      <View testID={testIDs.CONTAINER} style={styles.list}>
        <View style={styles.header}>
          <Total portfolioType={shared.portfolioType} />
          <ZUITextButton
            icon={editMode ? undefined : Trash}
            testID={editMode ? testIDs.DONE_CTA : testIDs.EDIT_ICON}
            throttleTime={0}
            onPress={toggleEditMode}
          >
            {editMode ? texts.done_cta : texts.edit_cta}
          </ZUITextButton>
        </View>
        {etfs.map((etf, index) => (
          <EtfRow
            key={etf.symbol}
            {...shared}
            etf={etf}
            ind={index}
            editMode={editMode}
            value={etf.symbol === edit?.symbol ? edit.value : undefined}
            setValue={steps.setValue}
            editReturnPercentage={steps.editReturnPercentage}
            update={steps.onUpdate}
            deleteEtf={steps.onDelete}
          />
        ))}
      </View>
    </ThemeScope>
  );
}

function Total({ portfolioType }: { portfolioType: string }) {
  const styles = useStyles();
  const { add_etf_screen, composition_screen } = useTranslations();
  const texts = composition_screen.allocation_editor;
  const total = useAppSelector((state) => getEtfsTotalAllocation(state, portfolioType));
  // Summed as decimals because the result is compared with exactly 0 and shown. Shares of 10.1,
  // 25, 40.2 and 25 make 100.3 and an excess of 0.3, where plain subtraction gives
  // 0.29999999999999716. A total of 97.5 gives -2.5, shown as 2.5% left.
  const excess = sum([total, -100]).toNumber();
  const status =
    excess === 0
      ? texts.complete_text
      : interpolate(excess > 0 ? texts.over_text : texts.left_text, {
          share: getNumberWithPercentSign(Math.abs(excess)),
        });
  return (
    <Announced onlyChanges>
      <View testID={testIDs.TOTAL_SECTION} style={styles.total}>
        <ZUITextView variant="Sub2-Semi">
          {add_etf_screen.total_text} {getNumberWithPercentSign(total)}
        </ZUITextView>
        <ZUITextView
          variant="Caption1-Reg"
          color={excess === 0 ? 'GR02' : 'R02'}
          testID={testIDs.ALLOCATION_STATUS}
        >
          {status}
        </ZUITextView>
      </View>
    </Announced>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  list: { gap: spacing.s3 },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  total: { flex: 1 },
}));
