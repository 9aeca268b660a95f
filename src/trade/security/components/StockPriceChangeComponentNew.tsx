/*
 * Shows a percentage beside a heavy arrow, both in one colour chosen by the change type.
 * ChangeArrow passes that colour on to the icon and draws nothing when the change is neutral. The
 * absolute change isn't printed; it only decides, by being null, that nothing is rendered.
 */
import { View } from 'react-native';

import { ArrowDownHeavy } from '@/forms-charts/icons/ArrowDownHeavy';
import { ArrowUpHeavy } from '@/forms-charts/icons/ArrowUpHeavy';
import type { ChangeType } from '@/store/prices/tickerChange';
import { ZUITextView } from '@/ui/text/ZUITextView';
import type { TypescaleKey } from '@/ui/theme/tokens';
import { useTheme } from '@/ui/theme/useTheme';

import { ChangeArrow } from './tradeArrows';

const arrows = { positive: ArrowUpHeavy, negative: ArrowDownHeavy };

interface StockPriceChangeComponentNewProps {
  change: string | null;
  changePercent: string | null;
  changeType?: ChangeType;
  textVariant?: TypescaleKey;
  iconWidth?: number;
  /**
   * Follows iconWidth when left out, so a width of 24 alone gives a 24 by 24 arrow. The default
   * reads the earlier parameter, which is why iconWidth has to stay before it.
   */
  iconHeight?: number;
  customColors?: Partial<Record<ChangeType, string>>;
  testID?: string;
}

/** How much a price has changed, in large figures. */
export function StockPriceChangeComponentNew({
  change,
  changePercent,
  changeType = 'neutral',
  textVariant = 'PageTitle-Wide',
  iconWidth = 16,
  iconHeight = iconWidth,
  customColors,
  testID,
}: StockPriceChangeComponentNewProps) {
  const { colors, fonts } = useTheme();
  if (change === null) return null;
  const own = { neutral: colors.B04, positive: colors.GR02, negative: colors.R02 };
  // The fallback works per type: custom colours with just a positive entry leave negative at R02
  // and neutral at B04.
  const color = customColors?.[changeType] ?? own[changeType];
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 2 }}>
      <ChangeArrow
        changeType={changeType}
        icons={arrows}
        width={iconWidth}
        height={iconHeight}
        color={color}
      />
      <ZUITextView variant={textVariant} testID={testID} style={[fonts.figures, { color }]}>
        {`${changePercent}%`}
      </ZUITextView>
    </View>
  );
}
