import { charts, darkColors, lightColors, surfaces } from './tokens';

const { B01, B02, B04, B05, B06, B07, G02, GR02, R02, W01 } = lightColors;
const { systemWarningWarning, primaryFixedDim, etcScrim100 } = lightColors;

/** The names of the older screens for colours of the light theme, so that old and new screens match. */
export const legacyColors = {
  WHITE: W01,
  WHITE_EIGHT: W01,
  WHITE_NINE: W01,
  WHITE_LIGHT: W01,
  BLACK: B01,
  COD_GRAY: B01,
  LIGHT_NAVY: B01,
  LIGHT_NAVY_BLUE: B02,
  CHATHAMS_BLUE: B02,
  BG_DARK_BLUE: B02,
  BG_PRIMARY: B02,
  BG_GRADIENT_END: surfaces.brandGradient.to,
  DARK_GRAY: B04,
  FADED_BLUE: B04,
  NEUTRAL: B04,
  PALE_GREY_TWO: B06,
  MERCURY: B06,
  SKELETON_BG_COLOR_GREY: B06,
  PERANO: primaryFixedDim,
  SPINDLE: primaryFixedDim,
  ROYAL_BLUE: B07,
  BLUE_LIGHT: B07,
  CROSS_BLUE: B07,
  MADISON: B01,
  CHRISTMAS_ORANGE: systemWarningWarning,
  CHRISTMAS_ORANGE_BRIGHT: systemWarningWarning,
  SEA_ORANGE: systemWarningWarning,
  DI_SERRIA_ORANGE: systemWarningWarning,
  WARNING_ORANGE: systemWarningWarning,
  SAND_BROWN: G02,
  DARK_SAND_BROWN_2: G02,
  RED_DAMASK: R02,
  FROLY: R02,
  ERROR_MESSAGE_COLOR: R02,
  DE_YORK: GR02,
  OVERLAY_COLOR: `${etcScrim100}99`,
  TOP_COMPANIES: charts.light.categorical.slice(0, 5),
};

/** Bones of a skeleton, and the light that runs over them. */
export const SKELETON_COLORS = {
  grey: { backgroundColor: B06, foregroundColor: B05 },
  'at-blue': { backgroundColor: darkColors.B06, foregroundColor: darkColors.B05 },
  'image-dark': { backgroundColor: darkColors.B06, foregroundColor: darkColors.B05 },
};
