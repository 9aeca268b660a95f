import type { wealthGuaranteedCash as singapore } from '@/localisation/tables/en-sg/wealth-guaranteed-cash';
import type { Changes } from '@/localisation/tables/texts';

export const wealthGuaranteedCash = {
  confirmationPopup: {
    warningText1:
      "‘100% REIT' carry some form of risk and is not recommended for you. By changing, you deem to understand the risk involved.",
    warningText2: 'Want to understand more? Email us at ',
  },
} satisfies Changes<typeof singapore>;
