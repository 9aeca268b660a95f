import { useState } from 'react';

import type { Portfolio } from '@/store/portfolio/records';

import { DeleteSheets } from './menu/DeleteSheets';
import { RenameSheet } from './menu/RenameSheet';

interface Opened {
  Sheet: typeof RenameSheet;
  portfolio: Portfolio;
  isVisible: boolean;
  /** Each opening starts afresh. */
  key: number;
}

/** Renaming and deleting for all cards of a list, whose owner draws `popups`: they outlive a deleted card. */
export function usePortfolioCardActions() {
  const [opened, setOpened] = useState<Opened>();
  const opener = (Sheet: Opened['Sheet']) => (portfolio: Portfolio) =>
    setOpened((last) => ({ Sheet, portfolio, isVisible: true, key: (last?.key ?? 0) + 1 }));
  const close = () => setOpened((last) => last && { ...last, isVisible: false });
  return {
    onDelete: opener(DeleteSheets),
    onEditPortfolioName: opener(RenameSheet),
    popups: opened && (
      <opened.Sheet
        key={opened.key}
        portfolio={opened.portfolio}
        isVisible={opened.isVisible}
        onClose={close}
      />
    ),
  };
}
