import { useTheme } from '@/ui/theme/useTheme';

/** Text is so large that what usually stands side by side needs a line each. */
export const useLargeText = () => useTheme().fontScale > 1.2;
