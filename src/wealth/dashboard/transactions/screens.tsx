import type { Screens } from '@/app/navigation/screens.types';

export const transactionScreens: Screens = {};
