/*
 * Maps the type name of a text line to its typography and colour through one table. An omitted
 * type and one that the table doesn't hold both get the DEFAULT entry. Only the table's own keys
 * count, so "toString" gives DEFAULT too.
 */
import type { ColorName, TypescaleKey } from '@/ui/theme/tokens';

export interface FieldLook {
  variant: TypescaleKey;
  color: ColorName;
  upperCase?: boolean;
  fontSize?: number;
  hasSpaceAbove?: boolean;
}

/**
 * `satisfies` checks each entry against FieldLook yet keeps the literal keys, from which
 * PromoFieldType is derived.
 */
const looks = {
  HEADER: { variant: 'Label3-Wide', color: 'B03', upperCase: true },
  SUB_HEADER: { variant: 'Caption1-Reg', color: 'B04' },
  HERO_TEXT: { variant: 'Price1-Reg', color: 'B01' },
  SUB_TITLE: { variant: 'Caption1-Reg', color: 'B02' },
  CONTENT_TEXT: { variant: 'Caption1-Reg', color: 'B02', hasSpaceAbove: true },
  URL: { variant: 'Label3-Wide', color: 'B07', upperCase: true },
  HERO_TEXT_LITE: { variant: 'Hline2-Wide', color: 'B04', fontSize: 24 },
  FOOTER_TEXT: { variant: 'Caption2-Reg', color: 'B03' },
  DEFAULT: { variant: 'Caption1-Reg', color: 'B04' },
} satisfies Record<string, FieldLook>;

export type PromoFieldType = keyof typeof looks;

/** How a line of a market's terms looks. The server may know more types than this version. */
export const getTextVariants = (type = 'DEFAULT'): FieldLook =>
  Object.hasOwn(looks, type) ? looks[type as PromoFieldType] : looks.DEFAULT;
