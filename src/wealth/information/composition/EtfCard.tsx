/*
 * Lists the ETFs that the store holds for a portfolio type and a downside risk, read-only, with
 * the allocation at the right of each card. A long list starts folded, and a button under it
 * switches between the first rows and the whole list. Pressing a card's view-more action opens
 * that ETF with the same theme and portfolio type.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ArrowRight } from '@/forms-charts/icons/ArrowRight';
import { getNumberWithPercentSign } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { makeStyles } from '@/ui/theme/useTheme';
import { getEtfCompositions } from '@/wealth/catalogue/store/compositionSelectors';

import { BaseEtfCard } from './BaseEtfCard';
import { FIRST_ROWS } from './compositionLists';
import { useOpenEtf } from './useOpenEtf';

interface EtfCardProps {
  portfolioType: string;
  isThemeDark?: boolean;
  /**
   * Part of the selector's key together with the portfolio type; 15 is used when the caller gives
   * none.
   */
  downsideRisk?: number | string;
}

/** A list up to this length isn't worth folding. */
const MOST_UNFOLDED = 7;

/** The ETFs of a portfolio type with their allocations, to read. */
export function EtfCard({ portfolioType, isThemeDark = true, downsideRisk = 15 }: EtfCardProps) {
  const styles = useStyles();
  const { general } = useTranslations();
  const openEtf = useOpenEtf();
  const etfs = useAppSelector((state) => getEtfCompositions(state, portfolioType, downsideRisk));
  const [isExpanded, setExpanded] = useState(false);
  // With 7 ETFs the whole list shows and there is no button; with 8 the list is cut to FIRST_ROWS
  // until it is expanded.
  const canFold = etfs.length > MOST_UNFOLDED;
  // The test of canFold comes first, so a list that shrinks to 7 or fewer is shown whole whatever
  // isExpanded still holds.
  const shown = canFold && !isExpanded ? etfs.slice(0, FIRST_ROWS) : etfs;
  return (
    <ThemeScope isDark={isThemeDark}>
      <View style={styles.list}>
        {shown.map((etf) => (
          <BaseEtfCard
            key={etf.symbol}
            etf={etf}
            portfolioType={portfolioType}
            style={styles.row}
            onViewMore={() => openEtf({ isThemeDark, portfolioType, etf })}
            rigtActionComponent={
              <ZUITextView variant="Sub2-Semi">
                {getNumberWithPercentSign(etf.allocation)}
              </ZUITextView>
            }
          />
        ))}
        {canFold && (
          <ZUITextButton
            upperCase
            icon={ArrowRight}
            iconAlignment="right"
            aria-expanded={isExpanded}
            throttleTime={0}
            onPress={() => setExpanded(!isExpanded)}
            style={styles.toggle}
          >
            {isExpanded ? general.view_less_cta : general.view_more_cta}
          </ZUITextButton>
        )}
      </View>
    </ThemeScope>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  list: { marginBottom: spacing.s3 },
  row: { marginTop: spacing.s3 },
  toggle: { alignSelf: 'flex-end', marginTop: spacing.s3 },
}));
