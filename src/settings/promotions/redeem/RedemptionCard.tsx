/*
 * Shows one applied code as a card: the code, the day it was applied and a pill for each reward of
 * a known product. A press hands the whole promo to the parent, which decides what to open. The
 * card can't be pressed if the parent forbids it or if the campaign type is on the list of
 * excluded ones.
 */
import { View } from 'react-native';

import { useLocale } from '@/localisation/context';
import { COMMON_FULL_DATE_FORMAT, getBrokerageDateString } from '@/localisation/dates';
import type { Promo } from '@/store/user/records';
import { ZelBadge } from '@/ui/surfaces/ZelBadge';
import { ZUISurface } from '@/ui/surfaces/ZUISurface';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const testIds = addPackage({ REDEMPTION_CARD: 'REDEMPTION_CARD' });

/** What comes with a partner is explained by the partner. */
const NON_CLICKABLE_CAMPAIGN_TYPES = ['PARTNERSHIP_VUV'];

interface RedemptionCardProps {
  promo: Promo;
  onCardPress: (promo: Promo) => void;
  /**
   * False disables the card, but true doesn't guarantee a press, because the campaign type can
   * still rule it out.
   */
  isClickable?: boolean;
}

export function RedemptionCard({ promo, onCardPress, isClickable = true }: RedemptionCardProps) {
  // The defaults keep sparse records working: without a campaign type the card isn't excluded, and
  // without details it has no pills.
  const { code, appliedDate, campaignType = '', userPromoDetails = [] } = promo;
  const styles = useStyles();
  // The country decides on which calendar day the moment of application falls, so one timestamp
  // can show different dates in two countries.
  const { appCountry, strings } = useLocale();
  const { managed_portfolios_text, brokerage_text } = strings.brand_refresh.general;
  // Partial makes the type admit that a product may have no label.
  const labels: Partial<Record<string, string>> = {
    WEALTH: managed_portfolios_text,
    TRADE: brokerage_text,
  };
  return (
    <ZUISurface
      elevation={0}
      scaleOnPress={false}
      disabled={!isClickable || NON_CLICKABLE_CAMPAIGN_TYPES.includes(campaignType)}
      testID={testIds.REDEMPTION_CARD}
      style={styles.card}
      onPress={() => onCardPress(promo)}
    >
      <ZUITextView variant="Sub3-Semi">{code}</ZUITextView>
      <View style={styles.row}>
        <ZUITextView variant="Caption1-Reg" color="B03">
          {getBrokerageDateString(appliedDate, appCountry, COMMON_FULL_DATE_FORMAT)}
        </ZUITextView>
        <View style={styles.pills}>
          {userPromoDetails.map(({ productType }, index) => {
            // Undefined for a product other than WEALTH and TRADE, which then gets no pill.
            // Details for WEALTH, TRADE and WEALTH give three pills with the keys 0, 1 and 2.
            const label = labels[productType];
            // Two rewards of one product give two equal pills.
            // oxlint-disable-next-line react/no-array-index-key
            return label && <ZelBadge key={index} text={label} />;
          })}
        </View>
      </View>
    </ZUISurface>
  );
}

/**
 * The pills take the width that the date leaves, stay at the right and wrap onto further lines if
 * there are many.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  card: {
    gap: spacing.s2,
    padding: spacing.s4,
    borderWidth: 1,
    borderColor: colors.B05,
    borderRadius: radius.m,
  },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.s3 },
  pills: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: spacing.s1,
  },
}));
