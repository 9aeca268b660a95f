import { fonts } from '@/ui/theme/tokens';

/** The faces of the texts that follow the finger. */
export const FONTS = {
  ProximaNovaRegular: fonts.primary.regular,
  RedactionRegular: fonts.secondary.regular,
  PrximaNovaSemiBold: fonts.primary.semiBold,
};
