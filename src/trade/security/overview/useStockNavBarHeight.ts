import { useTopInset } from '@/ui/bars/useTopInset';

export const BAR_HEIGHT = 48;

/** Of a security's bar, with the status bar above it. */
export const useStockNavBarHeight = () => useTopInset() + BAR_HEIGHT;
