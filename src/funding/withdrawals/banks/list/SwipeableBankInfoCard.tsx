/*
 * Wraps the bank card in a row that can be swiped to reveal a delete button, and adds a help link
 * below accounts of the retirement scheme. One handle steers the row: the parent gets it through
 * the ref, and the delete handler receives the same one, so the card can be closed once the
 * customer has answered.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { Interpolate, interpolate } from '@/localisation/interpolate';
import { SwipeRow, type SwipeRowHandle } from '@/ui/surfaces/SwipeRow';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { BankInfoCard, type BankInfoCardProps, testIds } from './BankInfoCard';

interface SwipeableBankInfoCardProps extends Omit<BankInfoCardProps, 'disabled' | 'style'> {
  /** Of the record; lists take it as the key too. */
  bankId: number;
  /**
   * Takes away the swipe itself, not just the button.
   */
  hideDelete?: boolean;
  /** Gets the card's handle, to slide it back. */
  onDelete: (card: SwipeRowHandle) => void;
  ref?: Ref<SwipeRowHandle>;
}

/** A bank account that slides aside for a delete button. A press that ends a swipe doesn't count. */
export function SwipeableBankInfoCard({
  bankId,
  hideDelete = false,
  onDelete,
  ref,
  ...card
}: SwipeableBankInfoCardProps) {
  const styles = useStyles();
  const texts = useTranslations().bank_accounts;
  const row = useRef<SwipeRowHandle>(null);
  // Looks up the row at the moment of the call, so a handle kept from an earlier render still
  // works. Without a swipe row the ref is null and both calls do nothing.
  const handle: SwipeRowHandle = {
    openRight: () => row.current?.openRight(),
    close: () => row.current?.close(),
  };
  useImperativeHandle(ref, () => handle);
  const { bankName, hideEdit = false, isSelectionMode = false, isSrsFlow = false } = card;
  // A card that can't be edited has nothing to open, so it is disabled, unless it is there to be
  // chosen. When choosing, editing is hidden too, yet the card must take presses.
  const body = <BankInfoCard {...card} disabled={hideEdit && !isSelectionMode} />;
  return (
    <View style={styles.column}>
      {hideDelete ? (
        body
      ) : (
        <View style={styles.row}>
          <SwipeRow
            ref={row}
            deleteLabel={interpolate(texts.delete_label, { name: bankName })}
            deleteTestID={testIds.DELETE_CTA}
            onDelete={() => onDelete(handle)}
          >
            {body}
          </SwipeRow>
        </View>
      )}
      {isSrsFlow && <ManageSrsText />}
    </View>
  );
}

/**
 * The translation marks which words form the link, so their place in the sentence can differ by
 * language.
 */
function ManageSrsText() {
  const { navigate } = useAppNavigation();
  const texts = useTranslations().brand_refresh.bank_details_screen.bank_card;
  return (
    <ZUITextView variant="Caption1-Reg" color="B03">
      <Interpolate
        str={texts.manage_srs_text}
        components={{
          link: (
            <ZUITextView
              role="link"
              variant="Caption1-Semi"
              color="B07"
              suppressHighlighting
              onPress={() => navigate(ActRoutes.HELP)}
            />
          ),
        }}
      />
    </ZUITextView>
  );
}

/**
 * Clips the row to its rounded corners while the card slides aside.
 */
const useStyles = makeStyles(({ radius, spacing }) => ({
  column: { gap: spacing.s2 },
  row: { borderRadius: radius.m, overflow: 'hidden' },
}));
