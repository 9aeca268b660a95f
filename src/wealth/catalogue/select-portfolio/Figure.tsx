import type { ReactElement } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { ZUITextView } from '@/ui/text/ZUITextView';
import type { ColorName, TypescaleKey } from '@/ui/theme/tokens';
import { getPlovaGuaranteedReturn } from '@/wealth/catalogue/store/contentSelectors';
import type { CatalogueEntry, Figure as FigureRecord } from '@/wealth/catalogue/store/records';

export interface ShownFigure extends FigureRecord {
  /** Of a guaranteed portfolio: what goes into the text. */
  rate?: number;
}

/** What a portfolio shows of its payouts and returns. */
export function useFigures(entry: CatalogueEntry): ShownFigure[] {
  const period = useAppSelector((state) => getPlovaGuaranteedReturn(state).defaultMaturityPeriod);
  const rate = entry.guaranteedReturns?.[period ?? ''];
  const { monthlyPayoutTarget, pastReturn, guaranteedReturn, dividendYield } = entry;
  return [
    monthlyPayoutTarget,
    !dividendYield && pastReturn,
    rate && guaranteedReturn && { ...guaranteedReturn, rate: rate.value ?? 0 },
    dividendYield,
  ].filter((figure) => figure !== undefined && figure !== false);
}

/** Texts of the server may use these; anything else would be a mistake of its own, and is left out. */
const UNKNOWN = /<\/?(?!(?:highlight|value|italic|br)\b)\w+\/?>|{{(?!value}})\w+}}/g;

/** The text of a figure, inside a text. `piece` draws what is marked in it. */
export function FigureValue({ figure, piece }: { figure: ShownFigure; piece: ReactElement }) {
  return (
    <Interpolate
      str={figure.value.replace(UNKNOWN, '')}
      values={{ value: figure.rate ?? '' }}
      components={{ highlight: piece, value: piece, italic: piece }}
    />
  );
}

interface FigureProps {
  figure: ShownFigure;
  variants?: readonly [value: TypescaleKey, label: TypescaleKey];
  colors?: readonly [value: ColorName, label: ColorName];
  style?: StyleProp<ViewStyle>;
}

/** A return over what it is. */
export function Figure({
  figure,
  variants: [valueVariant, labelVariant] = ['Label2-Wide', 'Caption1-Reg'],
  colors: [valueColor, labelColor] = ['B01', 'B03'],
  style,
}: FigureProps) {
  const piece = <ZUITextView variant={valueVariant} color={valueColor} />;
  return (
    <View style={style}>
      <ZUITextView variant={valueVariant} color={valueColor}>
        <FigureValue figure={figure} piece={piece} />
      </ZUITextView>
      <ZUITextView variant={labelVariant} color={labelColor}>
        {figure.label}
      </ZUITextView>
    </View>
  );
}
