/*
 * Draws one ETF on a card, with its names and class at the top, its returns below, and pills
 * beside an arrow at the bottom. BaseEtfCard draws the top and hands the ETF, the portfolio type
 * and the press handler on to ExpandedView, which looks up returns and risk in the store. Both
 * read the traits for themselves, and neither keeps state.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { getRiskRatingMapping, selectAssetClassData } from '@/app/init/store/selectors';
import { ArrowRight } from '@/forms-charts/icons/ArrowRight';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';
import { getEtfTraits } from '@/wealth/catalogue/store/etfDetails';
import type { EtfRecord, EtfTraits } from '@/wealth/catalogue/store/records';
import { getLastAnnualReturns } from '@/wealth/catalogue/store/selectors';
import { getCategoryIcon } from '@/wealth/create/custom/categoryIcons';

import { testIDs } from './etfCardTestIds';
import { getLast1OrYTDYearData, getLast3YearData } from './etfReturns';
import { ShowReturnPercentage } from './ShowReturnPercentage';

interface ExpandedViewProps {
  /**
   * The displayName goes before name, both in the title and in the label of the arrow. The color
   * serves only the name of the asset class.
   */
  etf: EtfRecord & { displayName?: string; color?: string };
  /**
   * Needed only to find the returns of an ETF that brings no pastPerformance of its own.
   */
  portfolioType: string;
  /**
   * The arrow is drawn with or without it; without it a press calls nothing.
   */
  onViewMore?: () => void;
}

interface BaseEtfCardProps extends ExpandedViewProps {
  /** Stands at the top right. */
  rigtActionComponent?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const ownIds = addPackage({ ETF_NAMES: 'etf_names' });

/** One ETF: its names, returns and traits, and the way to its details. */
export function BaseEtfCard({ rigtActionComponent, style, ...lower }: BaseEtfCardProps) {
  const { etf } = lower;
  const styles = useStyles();
  const { isDark } = useTheme();
  const { assetTexts } = useAppSelector(selectAssetClassData);
  // The type is widened because the class may stand under either of two keys; assetClass is tried
  // first, then 'asset-class'. If neither is there, the separating dot goes too and the symbol
  // stands alone. A class that has no text in the store is shown by its key.
  const traits: (EtfTraits & { 'asset-class'?: string }) | undefined = getEtfTraits(etf);
  const assetClass = traits?.assetClass ?? traits?.['asset-class'];
  return (
    <View style={[styles.card, style]}>
      <View style={styles.top}>
        <View style={styles.names}>
          <ZUITextView variant="Body2-Reg" testID={ownIds.ETF_NAMES}>
            {etf.displayName ?? etf.name}
          </ZUITextView>
          <ZUITextView variant="Label4-Wide" color="B03" upperCase>
            {assetClass ? (
              <>
                {/* The server's colours are made for white. */}
                <ZUITextView
                  variant="Label4-Wide"
                  upperCase
                  style={!isDark && etf.color ? { color: etf.color } : undefined}
                >
                  {assetTexts[assetClass] ?? assetClass}
                </ZUITextView>
                {'  •  '}
              </>
            ) : null}
            {etf.symbol}
          </ZUITextView>
        </View>
        {rigtActionComponent}
      </View>
      <ExpandedView {...lower} />
    </View>
  );
}

function ExpandedView({ etf, portfolioType, onViewMore }: ExpandedViewProps) {
  const styles = useStyles();
  const { etf_details_label } = useTranslations().composition_screen;
  // Returns that come with the ETF win over those the store holds for the portfolio type, which
  // are looked up by symbol. The result can be undefined, and both return helpers are called with
  // it all the same.
  const returns = useAppSelector(
    (state) => etf.pastPerformance ?? getLastAnnualReturns(state, portfolioType)[etf.symbol],
  );
  // The empty object covers an ETF without traits. The defaults then keep the length test and the
  // risk lookup working, and the pills simply stay away. Defaults replace undefined only, not
  // null.
  const { category = [], riskScore = '', geography, sector } = getEtfTraits(etf) ?? {};
  const risk = useAppSelector(getRiskRatingMapping)[riskScore];
  return (
    <>
      <ShowReturnPercentage
        last1OrYTDYearData={getLast1OrYTDYearData(returns)}
        last3YearData={getLast3YearData(returns)}
      />
      <View style={styles.bottom}>
        <View style={styles.pills}>
          {category.length > 0 && (
            <View style={styles.pill}>
              {category.map((name) => (
                <ZUIIcon key={name} source={getCategoryIcon(name)} size={12} color="B02" />
              ))}
            </View>
          )}
          <PillText text={risk} />
          <PillText text={geography} />
          <PillText text={sector} />
        </View>
        <ZUIIconButton
          icon={ArrowRight}
          size={20}
          hitSlop={10}
          aria-label={interpolate(etf_details_label, { name: etf.displayName ?? etf.name })}
          testID={testIDs.VIEW_MORE_CTA}
          onPress={onViewMore}
        />
      </View>
    </>
  );
}

/**
 * Returns null for a missing or empty text, so callers can pass optional traits without testing
 * them, and no pill appears that is nothing but padding. The hook must stay above that return: a
 * text that arrives later would otherwise change the number of hooks between renders.
 */
function PillText({ text }: { text?: string }) {
  const styles = useStyles();
  if (!text) return null;
  return (
    <View style={styles.pill}>
      <ZUITextView variant="Caption2-Semi" color="B02">
        {text}
      </ZUITextView>
    </View>
  );
}

/**
 * The names and the pills take the free width, which keeps the share and the arrow at the right
 * edge. The minHeight of 20 gives a pill with only 12-point icons the same least height as one
 * with text.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  card: { gap: spacing.s3, padding: spacing.s4, borderRadius: 8, backgroundColor: colors.W02 },
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.s3 },
  names: { flex: 1, gap: spacing.s1 },
  bottom: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  pills: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s1 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s1,
    minHeight: 20,
    paddingHorizontal: spacing.s2,
    borderRadius: 4,
    backgroundColor: colors.B06,
  },
}));
