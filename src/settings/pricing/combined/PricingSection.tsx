import { View } from 'react-native';

import { brNavigate } from '@/app/links/brNavigate';
import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { InvestmentTypeEnum } from '@/home/store/investmentTypes';
import { productLineIcons } from '@/shared/portfolios/productLineIcons';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { useSplit } from '@/ui/surfaces/useSplit';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { PricingPromo } from './PricingPromo';
import type { Section } from './section.types';

const testIDs = addPackage({
  CONTAINER: 'pricing_section_container',
  HEADER_ICON: 'pricing_section_header_icon',
  HEADER_TITLE: 'pricing_section_header_title',
  HEADER_FEES: 'pricing_section_header_fees',
  FIELD_LABEL: 'pricing_section_field_label',
  FIELD_VALUE: 'pricing_section_field_value',
  FIELD_VALUE_SUBSCRIPT: 'pricing_section_field_value_subscript',
  CTA: 'pricing_section_cta',
  PROMO: 'pricing_section_promo',
  SUBSCRIPT: 'pricing_promo_subscript',
});

/** Names of products, the same in every language. */
const PRICING_SECTION_HEADERS = {
  [InvestmentTypeEnum.BROKERAGE]: 'Brokerage',
  [InvestmentTypeEnum.MANAGED_PORTFOLIOS]: 'Managed Portfolios',
  [InvestmentTypeEnum.CASH_MANAGEMENT]: 'Cash Management',
};

interface PricingSectionProps {
  investmentType: InvestmentTypeEnum;
  /** Nothing where the server has no prices for the line. */
  section?: Section;
  testID?: string;
}

/** What one product line costs. */
export function PricingSection({
  investmentType,
  section,
  testID = testIDs.CONTAINER,
}: PricingSectionProps) {
  const styles = useStyles();
  const split = useSplit();
  const { container, accent } = useTheme().products[investmentType];
  const { fees, fields = [], cta, promos = [] } = section ?? {};
  return (
    <View testID={testID} style={styles.card}>
      <View style={styles.header}>
        <View testID={testIDs.HEADER_ICON} style={[styles.tile, { backgroundColor: container }]}>
          <ZUIIcon source={productLineIcons[investmentType]} size={24} color={accent} />
        </View>
        <ZUITextView
          upperCase
          role="heading"
          variant="Label2-Wide"
          testID={testIDs.HEADER_TITLE}
          style={split.start}
        >
          {PRICING_SECTION_HEADERS[investmentType]}
        </ZUITextView>
        <ZUITextView variant="Sub3-Semi" testID={testIDs.HEADER_FEES} style={styles.fees}>
          {fees}
        </ZUITextView>
      </View>
      {section && <ZUIDivider />}
      {fields.map(({ label, value, subscript }) => (
        <View key={label} style={styles.row}>
          <ZUITextView color="B03" testID={testIDs.FIELD_LABEL} style={split.start}>
            {label}
          </ZUITextView>
          <View style={styles.value}>
            <ZUITextView variant="Sub3-Semi" testID={testIDs.FIELD_VALUE} style={styles.right}>
              {value}
            </ZUITextView>
            {Boolean(subscript) && (
              <ZUITextView
                variant="Caption1-Reg"
                color="B03"
                testID={testIDs.FIELD_VALUE_SUBSCRIPT}
                style={styles.right}
              >
                {subscript}
              </ZUITextView>
            )}
          </View>
        </View>
      ))}
      {promos.map((promo) => (
        <PricingPromo
          key={promo.title}
          promo={promo}
          testID={testIDs.PROMO}
          renderSubscript={() =>
            promo.subscript && (
              <ZUITextView variant="Caption2-Semi" color="G04" testID={testIDs.SUBSCRIPT}>
                {promo.subscript}
              </ZUITextView>
            )
          }
        />
      ))}
      {cta && (
        <ZUITextButton
          upperCase
          textVariant="Label3-Wide"
          icon={CaretRight}
          iconAlignment="right"
          hitSlop={12}
          containerStyle={styles.cta}
          testID={testIDs.CTA}
          onPress={() => brNavigate(cta.link)}
        >
          {cta.text}
        </ZUITextButton>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ card, fonts, radius, spacing }) => ({
  card: {
    ...card,
    gap: spacing.s4,
    padding: spacing.s4,
  },
  header: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.s3 },
  tile: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.m,
  },
  fees: { textAlign: 'right', ...fonts.figures },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    columnGap: spacing.s4,
  },
  value: { maxWidth: '100%' },
  right: { textAlign: 'right', ...fonts.figures },
  cta: { alignSelf: 'flex-start' },
}));
