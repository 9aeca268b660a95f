/*
 * Shows one button whose label and look follow whether the ETF's symbol is a key of the selection,
 * and flips that on a press. A toggle that succeeds leaves the page for the previous screen; one
 * that fails keeps the customer here and opens the pop-up instead.
 */
import { useState } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { ActionBar } from '@/ui/bars/ActionBar';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { InformationPopup } from '@/ui/sheets/InformationPopup';
import type { EtfDetailsParams } from '@/wealth/create/custom/params';
import { useSelection } from '@/wealth/create/custom/useSelection';

/** Ticks or unticks the ETF, and returns to where it was opened from. */
export function AddRemoveBar({
  etf,
  isThemeDark,
  previousScreen = Routes.SELECT_ETF,
  title,
  etfCategory,
  isEditComposition,
}: EtfDetailsParams) {
  const texts = useTranslations().etf_details_screen;
  const { returnTo } = useAppNavigation();
  const { selection, toggle } = useSelection();
  const [isFull, setFull] = useState(false);
  // `in` looks at the keys alone, so a symbol counts as ticked whatever value is stored under it.
  const isTicked = etf.symbol in selection;

  // The result of `toggle` decides what follows, so it has to run before any navigation.
  const handleAddRemoveEtf = () => {
    if (toggle(etf.symbol)) returnTo(previousScreen, { title, etfCategory, isEditComposition });
    else setFull(true);
  };
  return (
    <ActionBar>
      <ZUIButton
        uppercase
        variant={isTicked ? 'outlined' : 'contained'}
        containerStyle={{ flex: 1 }}
        onPress={handleAddRemoveEtf}
      >
        {isTicked ? texts.remove_cta : texts.add_cta}
      </ZUIButton>
      <InformationPopup
        modalVisible={isFull}
        modalTitle={texts.full_caption}
        modalInformation={texts.full_text}
        isThemeDark={isThemeDark}
        onClose={() => setFull(false)}
      />
    </ActionBar>
  );
}
