/*
 * Maps each theme of the older pop-up to its colours and header picture.
 */
import { popup_header_bg_dark, popup_header_bg_light } from './popup_header_bg';

/** Colours are references into the older palette. */
export const POPUP_THEMES = {
  light: {
    background: 'N.1',
    caption: 'BT.7',
    closeIcon: 'N.12',
    uspIcon: 'B.3',
    HeaderPicture: popup_header_bg_light,
    activePill: 'BT.1',
    activeLabel: 'BT.7',
    inactiveLabel: 'BT.7',
  },
  dark: {
    background: 'B.8',
    caption: 'BT.1',
    closeIcon: 'BT.2',
    uspIcon: 'BT.8',
    HeaderPicture: popup_header_bg_dark,
    activePill: 'B.2',
    activeLabel: 'BT.1',
    inactiveLabel: 'BT.3',
  },
};
/**
 * Derived from the table, so a theme added there widens this type, and tables indexed by it, such
 * as CARD_THEMES, need the same key.
 */
export type PopupTheme = keyof typeof POPUP_THEMES;
