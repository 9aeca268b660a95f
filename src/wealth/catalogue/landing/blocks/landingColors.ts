import { theme } from '@/ui/theme/appTheme';

/** The ground of the dark blocks. */
export const LANDING_DARK = theme.colors.B[7];
/** Sand, light enough to be read on that ground. */
export const LANDING_SAND = theme.colors.A[2];
