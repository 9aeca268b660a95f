import type { ComponentType, ReactNode } from 'react';
import { View } from 'react-native';

import { OrderSideEnum, ParsedOrderTypeEnum } from '@/constants/money';
import { type AssetClass, DERIVATIVE, SecurityTypeEnum } from '@/constants/trade';
import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/** The order that is being explained. */
export interface HelpTopic {
  orderType: ParsedOrderTypeEnum;
  orderSide: OrderSideEnum;
  securityType: SecurityTypeEnum;
  assetClass?: AssetClass;
}

export const useHelpTexts = () => useTranslations().brand_refresh.trade_screen.learn_more;

/** What a stop leads to, which an order's terms say too. */
export const useStopText = (side: OrderSideEnum) =>
  useHelpTexts().modal_content[SecurityTypeEnum.INDIVIDUAL][ParsedOrderTypeEnum.STOP]?.[side]
    ?.description;

function Info({ title, description }: { title: string; description: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.info}>
      <ZUITextView role="heading" variant="Sub3-Semi" color="B01">
        {title}
      </ZUITextView>
      <ZUITextView variant="Body2-Reg" color="B02">
        {description}
      </ZUITextView>
    </View>
  );
}

function EstimatedValueSection({ assetClass }: HelpTopic) {
  const texts = useHelpTexts();
  return (
    <Info
      {...(assetClass === DERIVATIVE ? texts.derivative_estimated_value : texts.estimated_value)}
    />
  );
}

function ClosePostionSection() {
  const { title, description } = useHelpTexts().close_position;
  const components = { Bold: <ZUITextView variant="Sub3-Semi" color="B01" /> };
  return (
    <Info title={title} description={<Interpolate str={description} components={components} />} />
  );
}

function EstimatedShareSection() {
  return <Info {...useHelpTexts().estimated_share} />;
}

function TimeInForceSection({ assetClass }: HelpTopic) {
  const styles = useStyles();
  const texts = useHelpTexts();
  return (
    <View style={styles.timeInForce}>
      <Info {...texts.time_in_force} />
      <View style={styles.box}>
        <Info {...texts.gtd} />
        {assetClass !== DERIVATIVE && (
          <>
            <ZUIDivider color="B05" />
            <Info {...texts.gtc} />
          </>
        )}
      </View>
    </View>
  );
}

function FillPriceSection({ securityType, orderType }: HelpTopic) {
  const texts = useHelpTexts();
  const isOddLotBundle =
    securityType === SecurityTypeEnum.BASKET && orderType === ParsedOrderTypeEnum.ODD_LOT_MARKET;
  return <Info {...(isOddLotBundle ? texts.fill_price_bundle_odd_lot_market : texts.fill_price)} />;
}

type Sections = readonly ComponentType<HelpTopic>[];
type BySide = Partial<Record<OrderSideEnum, Sections>>;

const bothSides = (...sections: Sections): BySide => ({
  [OrderSideEnum.BUY]: sections,
  [OrderSideEnum.SELL]: [...sections, ClosePostionSection],
});
const priceOnly: BySide = { [OrderSideEnum.BUY]: [FillPriceSection] };

export const HELP_SECTIONS: Record<
  SecurityTypeEnum,
  Partial<Record<ParsedOrderTypeEnum, BySide>>
> = {
  [SecurityTypeEnum.INDIVIDUAL]: {
    [ParsedOrderTypeEnum.MARKET_VALUE]: bothSides(EstimatedShareSection, FillPriceSection),
    [ParsedOrderTypeEnum.MARKET_SHARE]: bothSides(EstimatedValueSection, FillPriceSection),
    [ParsedOrderTypeEnum.LIMIT]: bothSides(EstimatedValueSection, TimeInForceSection),
    [ParsedOrderTypeEnum.STOP]: bothSides(EstimatedValueSection, TimeInForceSection),
    [ParsedOrderTypeEnum.ODD_LOT_LIMIT]: bothSides(EstimatedValueSection),
    [ParsedOrderTypeEnum.RECURRING_MARKET_VALUE]: priceOnly,
  },
  [SecurityTypeEnum.BASKET]: {
    [ParsedOrderTypeEnum.MARKET_VALUE]: priceOnly,
    [ParsedOrderTypeEnum.ODD_LOT_MARKET]: priceOnly,
    [ParsedOrderTypeEnum.RECURRING_MARKET_VALUE]: priceOnly,
  },
};

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  info: { gap: spacing.s1 },
  timeInForce: { gap: spacing.s3 },
  box: {
    gap: spacing.s3,
    padding: spacing.s4,
    borderRadius: radius.m,
    backgroundColor: colors.G01,
  },
}));
