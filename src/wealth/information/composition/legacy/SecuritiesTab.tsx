/*
 * Draws securities as collapsible rows, up to the limit given by the parent. The portfolio type
 * decides what a row reveals: in a theme, returns and trait pills with a link to the ETF;
 * otherwise, its description texts. Returns and risk names are read from the store inside each
 * theme row, so callers pass nothing but the ETFs and the portfolio details.
 */
import { View } from 'react-native';

import { getRiskRatingMapping } from '@/app/init/store/selectors';
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';
import { getIsPortfolioTheme } from '@/utils/portfolios';
import type { EtfRow } from '@/wealth/catalogue/store/compositionSelectors';
import { getEtfTraits } from '@/wealth/catalogue/store/etfDetails';
import { getLastAnnualReturns } from '@/wealth/catalogue/store/selectors';
import { Collapsible } from '@/wealth/information/composition/Collapsible';
import {
  getLast1OrYTDYearData,
  getLast3YearData,
} from '@/wealth/information/composition/etfReturns';
import { ShowReturnPercentage } from '@/wealth/information/composition/ShowReturnPercentage';
import { useOpenEtf } from '@/wealth/information/composition/useOpenEtf';

interface SecuritiesTabProps {
  rows: readonly EtfRow[];
  limit: number;
  portfolioType: string;
  showClass?: boolean;
  isThemeDark?: boolean;
}

/** Securities that open to tell more: a theme's ETFs their returns and traits, all others their description. */
export function SecuritiesTab({ rows, limit, showClass, ...host }: SecuritiesTabProps) {
  // Besides choosing the content, this decides whether the first row starts open; in other
  // portfolios none does.
  const isTheme = getIsPortfolioTheme(host.portfolioType);
  // `isLastRow` is measured against the full list, not the part shown. With 8 rows and a limit of
  // 5, none of the drawn rows counts as last; at a limit of 8, the eighth does. Symbols serve as
  // keys and so have to be unique within `rows`.
  return rows.slice(0, limit).map((etf, index) => (
    <Collapsible
      key={etf.symbol}
      item={etf}
      portfolioType={host.portfolioType}
      expand={isTheme && index === 0}
      isLastRow={index === rows.length - 1}
      showClass={showClass}
      showPercentAndRisk
    >
      {isTheme ? <ThemeEtfFacts {...host} etf={etf} /> : <DetailText details={etf.details} />}
    </Collapsible>
  ));
}

function DetailText({ details }: Pick<EtfRow, 'details'>) {
  // `details` isn't sure to be a list, and anything else leaves the row without a description.
  if (!Array.isArray(details)) return null;
  // The text doubles as the key, so the paragraphs of one ETF need to differ.
  return details.map(({ text }) => (
    <ZUITextView key={text} variant="Caption1-Reg" color="B03">
      {text}
    </ZUITextView>
  ));
}

function ThemeEtfFacts({
  etf,
  portfolioType,
  isThemeDark,
}: Pick<SecuritiesTabProps, 'portfolioType' | 'isThemeDark'> & { etf: EtfRow }) {
  const styles = useStyles();
  const { view_more_cta } = useTranslations().theme_composition_screen.funds_tab_section;
  const openEtf = useOpenEtf();
  // Undefined when the store has no returns for this symbol. Both figure functions accept that,
  // and the line then shows dashes. The lookup returns the stored entry itself rather than a new
  // object, so it adds no renders of its own.
  const returns = useAppSelector((state) => getLastAnnualReturns(state, portfolioType)[etf.symbol]);
  const riskRatings = useAppSelector(getRiskRatingMapping);
  // The empty object keeps the destructuring from throwing for an ETF without traits; its pills
  // are then left out one by one.
  const { riskScore, geography, sector } = getEtfTraits(etf) ?? {};
  // `riskScore` is a key into the rating names, so it is checked before the lookup. The pills take
  // the free width and wrap, which keeps the link at the end of the line.
  return (
    <>
      <ShowReturnPercentage
        last1OrYTDYearData={getLast1OrYTDYearData(returns)}
        last3YearData={getLast3YearData(returns)}
      />
      <View style={styles.bottom}>
        <View style={styles.pills}>
          <PillText text={riskScore ? riskRatings[riskScore] : undefined} color="G04" />
          <PillText text={geography} color="B03" />
          <PillText text={sector} color="B03" />
        </View>
        <ZUITextButton
          size="small"
          labelStyle={styles.link}
          onPress={() => openEtf({ isThemeDark, portfolioType, etf })}
        >
          {view_more_cta}
        </ZUITextButton>
      </View>
    </>
  );
}

function PillText({ text, color }: { text?: string; color: 'G04' | 'B03' }) {
  const styles = useStyles();
  // The border needs the actual colour value, while the text component takes the colour's name.
  // Both hooks stand before the early return so that their order never changes.
  const { colors } = useTheme();
  if (!text) return null;
  return (
    <View style={[styles.pill, { borderColor: colors[color] }]}>
      <ZUITextView variant="Label4-Wide" color={color} upperCase style={styles.pillText}>
        {text}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ radius, spacing }) => ({
  bottom: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, marginTop: spacing.s2 },
  pills: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s1 },
  pill: { paddingHorizontal: spacing.s2, borderWidth: 1, borderRadius: radius.max },
  pillText: { fontSize: 8 },
  link: { textDecorationLine: 'underline' },
}));
