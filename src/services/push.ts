import { push } from '@/platform/push';

export const { hasPermission, requestPermission } = push;
