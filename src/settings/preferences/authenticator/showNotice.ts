import { ZUIToast } from '@/ui/feedback/ZUIToast';

export const showNotice = (text: string, type: 'success' | 'error') =>
  ZUIToast.show(text, { type, showInfoIcon: true });
