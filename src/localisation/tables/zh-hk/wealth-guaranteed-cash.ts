import type { wealthGuaranteedCash as singapore } from '@/localisation/tables/en-sg/wealth-guaranteed-cash';
import type { Changes } from '@/localisation/tables/texts';

export const wealthGuaranteedCash = {
  success_screen: { caption: '指令已保存', message_text: '您的总价值将在到期时转移到 {{name}}' },
} satisfies Changes<typeof singapore>;
