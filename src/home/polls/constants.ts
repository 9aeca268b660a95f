import type { ValueOf } from '@/constants/valueOf';
import type { PollQuestion } from '@/home/store/records';

/** The home that asks. */
export const PollProductTypeEnum = {
  WEALTH: 'WEALTH',
  ACTIVE_TRADING: 'ACTIVE_TRADING',
  COMMON: 'COMMON',
} as const;
export type PollProductTypeEnum = ValueOf<typeof PollProductTypeEnum>;

/** The polls with one question go by the name that the question has. */
export const POLL_NAMES = {
  SATISFACTION_POLL: 'transfer',
  SATISFACTION_POLL_FOR_TOP_UPS: 'top_up',
  NPS_POLL: 'nps',
  DISCOVER_POLL: 'discover',
} as const;
export type PollName = ValueOf<typeof POLL_NAMES>;

/** What each kind of poll is given. */
export interface PollProps {
  modalVisible: boolean;
  pollName: PollName;
  product: PollProductTypeEnum;
  question: readonly PollQuestion[];
  /** Of whoever asks. */
  name?: string;
  designation?: string;
  image?: string;
  showAppRatingPopup: boolean;
  showBetaTestingPopup: boolean;
  /** Left without thanks. */
  onClose: () => void;
  /** Answered: thanks follow. */
  onSubmit: () => void;
}

/** In place of an answer when a poll is closed, so that nobody is asked again. */
export const DISMISSED = 'dismissed';
