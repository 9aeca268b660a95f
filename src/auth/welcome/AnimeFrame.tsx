import { Path, Rect, Text, TSpan } from 'react-native-svg';

import { SVGExt } from '@/forms-charts/icons/SVGExt';
import { useTranslations } from '@/localisation/context';
import { lightColors, products, typescale } from '@/ui/theme/tokens';

const cards = [
  { x: 8, y: 113, width: 172, height: 95 },
  { x: 156, y: 297, width: 194, height: 52 },
];

const { cashManagement } = products.light;

/** Two cards as the home shows them, with an example in them. */
export function AnimeFrame() {
  const { new_welcome_screen: strings } = useTranslations();
  return (
    <SVGExt width="100%" height="100%" viewBox="0 0 358 390">
      {cards.map(({ y, ...card }) => [
        <Rect key={`${y} shadow`} {...card} y={y + 6} rx={10} fill="#0B1F3D" fillOpacity={0.2} />,
        <Rect key={y} {...card} y={y} rx={8} fill={lightColors.W01} />,
      ])}

      <Text {...face('Body2-Reg')} x={22} y={136} fill={lightColors.B03}>
        {strings.example_worth_text}
      </Text>
      <Text {...face('Price3-Reg')} x={22} y={164} fill={lightColors.B01}>
        <TSpan fontSize={14}>S$</TSpan>
        <TSpan dx={5}>128,430</TSpan>
        <TSpan fontSize={14}>.52</TSpan>
      </Text>
      <Path d="M26.5 182L30.5 188H22.5Z" fill={lightColors.GR02} />
      <Text {...face('Caption1-Semi')} x={35} y={189.5} fill={lightColors.GR02}>
        8.42%
      </Text>

      <Rect x={166} y={307} width={32} height={32} rx={6} fill={cashManagement.container} />
      <Path
        d="M175 318.5a7 2.8 0 1 0 14 0a7 2.8 0 1 0-14 0v9a7 2.8 0 0 0 14 0v-9M175 323a7 2.8 0 0 0 14 0"
        stroke={cashManagement.accent}
        strokeWidth={1.6}
      />
      <Text {...face('Caption1-Semi')} x={208} y={320} fill={lightColors.B01}>
        {strings.example_cash_caption}
      </Text>
      <Text {...face('Caption2-Reg')} x={208} y={335} fill={lightColors.B03}>
        {strings.example_cash_text}
      </Text>
    </SVGExt>
  );
}

function face(variant: keyof typeof typescale) {
  const { fontFamily, fontSize } = typescale[variant];
  return { fontFamily, fontSize };
}
