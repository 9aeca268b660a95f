import { useFontScale } from '@/platform/textSize';

/** Text is so large that what usually stands side by side needs a line each. */
export const useLargeText = () => useFontScale() > 1.2;
