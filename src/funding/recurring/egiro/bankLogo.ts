import { Bank } from '@/forms-charts/icons/Bank';
import type { IconSource } from '@/ui/surfaces/ZUIIcon';

/** For an `IconContainer`. */
export const bankLogo = (uri: string | undefined): IconSource => (uri ? { uri } : Bank);
