/*
 * Lists the funds of a cash portfolio as rows that open to a description. The risk level is looked
 * up first, because the funds are selected by type and risk together. The rows are built once and
 * then placed either directly on a landing page or in a card under a heading.
 */
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { darkTheme, makeStyles } from '@/ui/theme/useTheme';
import { getEtfCompositions } from '@/wealth/catalogue/store/compositionSelectors';
import { getEtfDescription } from '@/wealth/catalogue/store/etfDetails';
import { getPlaceholderRisk } from '@/wealth/catalogue/store/selectors';
import { SummaryText } from '@/wealth/create/summary/SummaryText';

import { CardContainer } from './CardContainer';
import { PortFolioDropdown } from './PortFolioDropdown';

interface CashCompositionCardProps {
  isThemeDark?: boolean;
  portfolioType: string;
  /** "LANDING" for rows that stand on the page, without card and heading. */
  parentComponent?: string;
  /**
   * Reaches the rows through the spread props, as do the theme flag and the parent's name.
   */
  onSectionToggle?: () => void;
}

/** The funds of a cash portfolio. */
export function CashCompositionCard({ portfolioType, ...props }: CashCompositionCardProps) {
  const { isThemeDark } = props;
  // Made outside the card's scope, so the dark theme has to be passed by hand.
  const styles = useStyles({ theme: isThemeDark ? darkTheme : undefined });
  const texts = useTranslations().landingPages.plova;
  const risk = useAppSelector((state) => getPlaceholderRisk(state, portfolioType));
  const funds = useAppSelector((state) => getEtfCompositions(state, portfolioType, risk));
  // Comes after both selectors, so the number of hooks stays the same when the risk level becomes
  // known.
  if (risk === undefined) return null;

  const isLanding = props.parentComponent === 'LANDING';
  // The named props follow the spread and win over it. Position and total tell a row where it
  // stands in the list.
  const rows = funds.map((fund, index) => (
    <PortFolioDropdown
      key={fund.symbol}
      {...props}
      index={index}
      numCompositions={funds.length}
      title={fund.displayName}
      titlePercentage={fund.allocation}
      titleRightColor="B01"
      titleStyle={!isLanding && styles.paleTitle}
    >
      <SummaryText variant="caption1" color="B03">
        {getEtfDescription(fund)}
      </SummaryText>
    </PortFolioDropdown>
  ));
  // Without the card there is no scope around the rows, so it is set here.
  if (isLanding) return <ThemeScope isDark={isThemeDark}>{rows}</ThemeScope>;
  return (
    <CardContainer isThemeDark={isThemeDark} style={styles.card}>
      <View style={styles.band}>
        <SummaryText role="heading" variant="subtitle2">
          {texts.composition}
        </SummaryText>
      </View>
      {rows}
    </CardContainer>
  );
}

/**
 * Clipping keeps the rows within the card's rounded corners. The band has a minimum height only,
 * so it can grow with larger text.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  card: { overflow: 'hidden' },
  band: { minHeight: 52, justifyContent: 'center', paddingHorizontal: spacing.s4 },
  paleTitle: { color: colors.B03 },
}));
