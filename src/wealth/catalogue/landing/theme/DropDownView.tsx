/*
 * Shows the current theme in a button and opens a menu of all the themes beneath it. Only the open
 * state is kept here; which theme is current comes from the caller, who learns of a change through
 * onSelect. The button's view doubles as the anchor for the menu.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';

import type { PortfolioType } from '@/constants/portfolios';
import { CaretDownHeavy } from '@/forms-charts/icons/CaretDownHeavy';
import { useTranslations } from '@/localisation/context';
import { AnchoredMenu } from '@/ui/fields/AnchoredMenu';
import { OptionList } from '@/ui/fields/OptionList';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { AppText } from '@/ui/text/AppText';
import { makeStyles } from '@/ui/theme/useTheme';

import type { ThemePortfolio } from './themePortfolioData';

/**
 * The items go to OptionList as they are, so an entry has to serve both as a theme and as an
 * option.
 */
interface DropDownViewProps {
  menuItems: readonly ThemePortfolio[];
  shown: ThemePortfolio;
  onSelect: (type: PortfolioType) => void;
}

/** Switches between the themes. */
export function DropDownView({ menuItems, shown, onSelect }: DropDownViewProps) {
  const styles = useStyles();
  const { choose_theme_text } = useTranslations().landingPages.theme;
  // The menu receives this ref to find its place. `collapsable={false}` on the view keeps Android
  // from flattening it away, which would leave nothing to measure.
  const anchor = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  // The menu closes on any choice. The current theme is not reported again, so the caller can
  // treat each call as a real change.
  const choose = (type: PortfolioType) => {
    setOpen(false);
    if (type !== shown.type) onSelect(type);
  };
  // A press on the button only opens; closing comes from a choice or from the menu's onDismiss.
  // The label read aloud joins the prompt and the current theme, as the visible text alone
  // wouldn't say what the button is for. The menu is mounted only while it is open, and the option
  // marked in it goes by shown.value.
  return (
    <View ref={anchor} collapsable={false} style={styles.anchor}>
      <AnimatedRipple
        role="button"
        aria-label={`${choose_theme_text}: ${shown.label}`}
        aria-expanded={isOpen}
        scaleOnPress={false}
        throttleTime={0}
        onPress={() => setOpen(true)}
        style={styles.field}
      >
        <AppText variant="button1" color="N.1" style={styles.label}>
          {shown.label}
        </AppText>
        <ZUIIcon source={CaretDownHeavy} size={14} color="W01" />
      </AnimatedRipple>
      {isOpen && (
        <AnchoredMenu
          anchor={anchor}
          label={choose_theme_text}
          onDismiss={() => setOpen(false)}
          style={styles.menu}
        >
          <OptionList
            label={choose_theme_text}
            options={menuItems}
            chosen={[shown.value]}
            onChoose={choose}
          />
        </AnchoredMenu>
      )}
    </View>
  );
}

/**
 * The field is at least 44 high, to be easy to hit. Its label grows to push the caret to the edge
 * and shrinks for a long name, within the anchor's limits of 248 and the full width.
 */
const useStyles = makeStyles(({ colors, radius, shadows, spacing }) => ({
  anchor: { alignSelf: 'center', minWidth: 248, maxWidth: '100%' },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    minHeight: 44,
    paddingHorizontal: spacing.s4,
    borderRadius: radius.m,
    backgroundColor: colors.B07,
  },
  label: { flexGrow: 1, flexShrink: 1 },
  menu: {
    overflow: 'hidden',
    borderRadius: radius.m,
    backgroundColor: colors.W02,
    boxShadow: shadows[3],
  },
}));
