import type { TierEnum } from '@/constants/account';

import type { InvestmentTypeEnum } from './investmentTypes';

/** "COMMON" for the combined home. */
export type PollServiceType = 'COMMON' | 'WEALTH' | 'ACTIVE_TRADING';

export interface PollOption {
  /** What is sent back. */
  option: string;
  optionText: string;
  value?: string;
  /** By their `pollQuestionId`. */
  followUpQuestions?: string[];
}

export interface PollQuestion {
  /** "q1" and so on for a survey, else the name of the poll that has only this question. */
  pollQuestionId: string;
  questionId: string;
  questionText: string;
  options: PollOption[];
  /** Who asks. */
  sender?: { name: string; designation: string; image: string };
}

interface PricingSection {
  fees: string;
  fields: { label: string; value: string; subscript?: string }[];
  cta?: { text: string; link: string };
  promos?: { title: string; description: string; link?: string; subscript?: string }[];
}

/** What each product line costs the customer. */
export type OneOvraPricing = Partial<Record<InvestmentTypeEnum, PricingSection>> & {
  tier: TierEnum;
  topCardData?: {
    lastUpdated: string;
    netWorth: { value: number; currency: string };
    benefitText: string;
    nextTier?: { name: string; text: string };
  };
};
