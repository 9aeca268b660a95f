/*
 * Lists features as rows of icon, text and info button, with one popup that explains whichever row
 * was pressed. Rows come either from `items` or from the built-in Core table, and both are brought
 * to the same shape first, so the list and the popup read them alike. A press stores the row's
 * index, opens the popup and logs the click. The theme variant adds a heading, while the other one
 * ends with a badge image.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { REVIEW_BADGE_URL } from '@/constants/links';
import { useTranslations } from '@/localisation/context';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { AppImage } from '@/ui/images/AppImage';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { InformationPopup } from '@/ui/sheets/InformationPopup';
import { type IconSource, ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { lightTheme, makeStyles, ThemeProvider } from '@/ui/theme/useTheme';
import { ic_free_quick_withdrawal } from '@/wealth/catalogue/landing/cashIcons';
import { ToolTipIcon } from '@/wealth/catalogue/landing/ToolTipIcon';
import {
  ic_dividend_reinvestment,
  ic_no_brokerage,
  ic_noMin,
} from '@/wealth/catalogue/usp-icons/uspIcons';
import { SummaryText } from '@/wealth/create/summary/SummaryText';
import { logPortfolioDataEvent } from '@/wealth/information/popup/shared/logPortfolioDataEvent';
import { SCOPES } from '@/wealth/information/scopes';

/**
 * `text` doubles as the React key of its row and as the popup's title, so it has to be unique
 * within a list.
 */
interface FooterRow {
  icon: IconSource;
  text: string;
  tooltipText: string;
}

interface CorePortfolioFooterProps {
  /** "THEME" shows a heading over `items` instead of the Core features. */
  portfolioType: string;
  /**
   * Read only for "THEME"; with any other type these rows are ignored. Left out, it gives a theme
   * footer with a heading and no rows.
   */
  items?: readonly FooterRow[];
}

/**
 * Icon, then the key of the text, then the key of its explanation, both looked up in
 * `portfolioData.corePage`. The order matters, as the tuples are destructured by position.
 */
const CORE_ROWS = [
  [ic_no_brokerage, 'noSeparateBrokerage', 'tooltipNoBrokerage'],
  [ic_dividend_reinvestment, 'automaticDividend', 'tooltipAutoDividend'],
  [ic_noMin, 'noMinInvestment', 'tooltipNoMinInvestment'],
  [ic_free_quick_withdrawal, 'freeWithdrawals', 'tooltipFreeDeposit'],
] as const;

/** Features that can each be explained. */
export function CorePortfolioFooter({ portfolioType, items = [] }: CorePortfolioFooterProps) {
  const styles = useStyles();
  const { general, landingPages, portfolioData } = useTranslations();
  const texts = portfolioData.corePage;
  const isTheme = portfolioType === 'THEME';
  const rows = isTheme
    ? items
    : CORE_ROWS.map(([icon, text, tip]) => ({ icon, text: texts[text], tooltipText: texts[tip] }));
  const isLarge = useLargeText();
  // An index into `rows`, not a copy of the row, so the popup follows a change of language.
  // Closing doesn't reset it. It starts at 0, so the hidden popup already holds the first row's
  // text; with no rows the optional chaining passes undefined.
  const [selected, setSelected] = useState(0);
  const [isVisible, show, hide] = useBooleanState();

  // Both state updates happen in one press handler, so React renders them together and the popup
  // opens with the pressed row's text, not that of the row before.
  const explain = (index: number) => {
    setSelected(index);
    show();
    const outcome = 'Info button clicked successfully';
    logPortfolioDataEvent(
      SCOPES.RECOMMENDED_PORTFOLIO,
      portfolioType,
      'info_button_clicked',
      outcome,
    );
  };
  return (
    <>
      <View style={styles.footer}>
        {isTheme && (
          <SummaryText role="heading" variant="headline2" centered>
            {landingPages.theme.keyFeaturesHeading}
          </SummaryText>
        )}
        {rows.map(({ icon, text }, index) => (
          <View key={text} style={isLarge ? styles.lines : styles.row}>
            <ZUIIcon source={icon} size={28} color="G04" />
            <SummaryText
              variant={isTheme ? 'subtitle1' : 'body1'}
              style={isLarge ? undefined : styles.text}
            >
              {text}
            </SummaryText>
            <AnimatedRipple
              role="button"
              aria-label={`${general.learn_more_cta}: ${text}`}
              borderless
              hitSlop={15}
              onPress={() => explain(index)}
            >
              <ToolTipIcon tintColor={isTheme ? 'G04' : undefined} />
            </AnimatedRipple>
          </View>
        ))}
        {!isTheme && <AppImage source={{ uri: REVIEW_BADGE_URL }} style={styles.badge} />}
      </View>
      <ThemeProvider theme={lightTheme}>
        <InformationPopup
          modalVisible={isVisible}
          modalTitle={rows[selected]?.text}
          modalInformation={rows[selected]?.tooltipText}
          modalPosition="flex-end"
          onClose={hide}
        />
      </ThemeProvider>
    </>
  );
}

/**
 * With large text `lines` replaces `row` and the 70% width is dropped, so icon, text and button
 * stack. The badge keeps its proportions on narrow screens: at a width of 236 its height is 236 ×
 * 95 / 295 = 76.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  footer: {
    gap: spacing.s5,
    marginTop: spacing.s2,
    padding: spacing.s4,
    borderRadius: 6,
    backgroundColor: colors.W02,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  lines: { alignItems: 'flex-start', gap: spacing.s2 },
  text: { width: '70%' },
  badge: { alignSelf: 'center', width: 295, maxWidth: '100%', aspectRatio: 295 / 95 },
}));
