/*
 * Lets the customer rename a portfolio in a bottom sheet. The draft lives in local state and
 * reaches the parent only through save, which also hands over a toast to be called once the name
 * is stored. An empty draft marks the field as wrong, disables the button and stops save. The
 * field gets the focus a moment after it is drawn, through a small wrapper that keeps the timer.
 */
import { type ComponentProps, useRef, useState } from 'react';
import { type TextInput, View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import type { Portfolio } from '@/store/portfolio/records';
import { ActionBar } from '@/ui/bars/ActionBar';
import { ZUITextInput } from '@/ui/fields/ZUITextInput';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { makeStyles } from '@/ui/theme/useTheme';
import { useBottomToast } from '@/wealth/dashboard/portfolio-cards/cards/useBottomToast';

const testIDs = addPackage({ EDIT_PORTFOLIO_FIELD: 'edit_portfolio' });

/**
 * Given to the field and applied again to each change, so the draft can't exceed it whatever the
 * field lets through: a text of 130 characters is kept as its first 100.
 */
const MAX_LENGTH = 100;
/** The keyboard waits for the sheet to come up. */
const FOCUS_DELAY = 200;

interface EditPortfolioNameProps {
  /** Its name is read once, when the sheet is made. */
  portfolio: Partial<Pick<Portfolio, 'name'>>;
  visible: boolean;
  isSaving?: boolean;
  /**
   * The parent must call onSaved itself, and must also close the sheet, since saving doesn't call
   * onDismiss.
   */
  handleEditPortfolioName: (name: string, onSaved: () => void) => void;
  onDismiss: () => void;
}

export function EditPortfolioName({
  portfolio,
  visible,
  isSaving = false,
  handleEditPortfolioName,
  onDismiss,
}: EditPortfolioNameProps) {
  const styles = useStyles();
  const { errors, grouped_portfolio_details_screen } = useTranslations();
  const texts = grouped_portfolio_details_screen.edit_portfolio_name_popup;
  const toast = useBottomToast();
  // Later changes to portfolio.name don't reach the draft. To start from a new name, the parent
  // has to mount the sheet afresh.
  const [name, setName] = useState(portfolio.name ?? '');

  const save = () => {
    // Needed besides the disabled button, because the keyboard's done key calls save as well.
    if (!name) return;
    handleEditPortfolioName(name, () =>
      toast(texts.portfolio_name_updated_text, { type: 'success', showInfoIcon: true }),
    );
  };
  return (
    <ZUIBottomSheetModal
      isVisible={visible}
      title={texts.caption}
      scrollable={false}
      onDismiss={onDismiss}
    >
      <FocusedField
        visible={visible}
        label={texts.portfolio_name_text}
        value={name}
        maxLength={MAX_LENGTH}
        state={name ? 'default' : 'error'}
        infoMessage={name ? undefined : errors.required_text}
        returnKeyType="done"
        testID={testIDs.EDIT_PORTFOLIO_FIELD}
        onChange={(text) => setName(text.slice(0, MAX_LENGTH))}
        onSubmitEditing={save}
      />
      <View style={styles.footer}>
        <ActionBar>
          <ZUIButton
            uppercase
            disabled={!name}
            showLoader={isSaving}
            containerStyle={styles.save}
            onPress={save}
          >
            {texts.save_cta}
          </ZUIButton>
        </ActionBar>
      </View>
    </ZUIBottomSheetModal>
  );
}

/** Counts from when it is drawn, since its sheet first waits for the menu to leave. */
function FocusedField({
  visible,
  ...props
}: ComponentProps<typeof ZUITextInput> & { visible: boolean }) {
  const field = useRef<TextInput>(null);
  // While the sheet is hidden the delay is undefined, so no focus is asked for. The optional call
  // covers a field that is gone when the time is up.
  useTimeout(() => field.current?.focus(), visible ? FOCUS_DELAY : undefined);
  return <ZUITextInput {...props} ref={field} />;
}

/**
 * The footer's negative margins undo the space around the sheet's content, so they have to change
 * with it. The button's flex makes it fill the bar.
 */
const useStyles = makeStyles(({ spacing }) => ({
  // Out to the edges of the sheet.
  footer: { marginTop: spacing.s6, marginHorizontal: -spacing.s6, marginBottom: -spacing.s8 },
  save: { flex: 1 },
}));
