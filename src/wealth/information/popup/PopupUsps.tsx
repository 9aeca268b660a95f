/*
 * Lists the selling points of a portfolio type with check marks, followed by a button to its
 * strategy page if an address is found. The address depends on the store, which is asked by
 * country and language, and only the types in STRATEGY_LINKS have one to ask for.
 */
import { View } from 'react-native';

import { getURLsBasedOnCountryAndLanguage } from '@/app/request/urls/selectors';
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { type UrlKey, URLS_KEYS } from '@/constants/urlKeys';
import { Check } from '@/forms-charts/icons/Check';
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import type { NavigateToWebView } from './shared/PopupProps';
import { useSellingPoints } from './shared/useSellingPoints';

/**
 * Partial, because a lookup with any other type gives undefined, which later hides the button.
 */
const STRATEGY_LINKS: Partial<Record<string, UrlKey>> = {
  [PORTFOLIO_TYPES.BUFFER_PROTECTED]: URLS_KEYS.BUFFER_INVESTMENT_STRATEGY_LINK,
  [PORTFOLIO_TYPES.DOWNSIDE_PROTECTED]: URLS_KEYS.DOWNSIDE_INVESTMENT_STRATEGY_LINK,
};

interface PopupUspsProps {
  type: string;
  navigateToWebView: NavigateToWebView;
  onPortfolioPopupDismiss: (isDone?: boolean) => void;
}

/** What speaks for a portfolio, and the page about its strategy where there is one. */
export function PopupUsps({ type, navigateToWebView, onPortfolioPopupDismiss }: PopupUspsProps) {
  const styles = useStyles();
  const title = useTranslations().select_portfolio_new.investment_header;
  // The text of a point doubles as its React key, so the texts of one type have to differ.
  const points = useSellingPoints(type);
  const link = STRATEGY_LINKS[type];
  // For a type without a link the selector returns undefined and the address lookup isn't run.
  const webViewUrl = useAppSelector(
    (state) => link && getURLsBasedOnCountryAndLanguage(state, link),
  );
  // This also drops the strategy button: a type with a link but no points shows nothing. The check
  // stands after the hooks, which must run in the same order on each render.
  if (points.length === 0) return null;
  return (
    <View style={styles.list}>
      <View role="list" style={styles.list}>
        {points.map(({ text }) => (
          <View key={text} role="listitem" style={styles.row}>
            <View style={styles.mark}>
              <ZUIIcon source={Check} size={14} color="GR02" />
            </View>
            <ZUITextView variant="Body2-Reg" color="B01" style={styles.text}>
              {text}
            </ZUITextView>
          </View>
        ))}
      </View>
      {webViewUrl ? (
        <View style={styles.row}>
          <ZUITextButton
            onPress={() => {
              // The pop-up is dismissed before the web view opens, since it is a full-screen modal
              // that would otherwise stay over the page. The false marks this as making way, in
              // contrast to the close button, which passes no argument.
              onPortfolioPopupDismiss(false);
              navigateToWebView({ title, webViewUrl });
            }}
          >
            {title}
          </ZUITextButton>
        </View>
      ) : null}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  list: { gap: spacing.s2 },
  row: { flexDirection: 'row', gap: spacing.s3 },
  mark: { height: 20, justifyContent: 'center' },
  text: { flex: 1 },
}));
