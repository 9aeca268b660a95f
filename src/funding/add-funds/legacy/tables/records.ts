import type { Currency } from '@/constants/countries';
import type { AddFundTransferType } from '@/constants/money';
import type { RowValue } from '@/funding/add-funds/method/rows/rowValue';
import type { IconSource } from '@/ui/surfaces/ZUIIcon';

export interface MethodTab {
  key: string;
  title: string;
}

export interface VirtualAccount {
  currency: string;
  accountNumber: string;
}

/** One with nothing but a key marks the place of a fixed piece. */
export interface MethodDetailRow {
  key: string;
  label?: string;
  /** Empty where the page supplies it. */
  value?: RowValue;
  multiline?: boolean;
  description?: string;
}

interface InstructionField {
  label: string;
  value: string;
  /** The value says what to enter, and isn't an account detail. */
  isInstruction?: boolean;
  hideCopyText?: boolean;
}

export interface AccordionItem {
  kind: 'accordion';
  title: string;
  caption?: string;
  fields: InstructionField[];
  footer?: string;
  footerHighlightedText?: string;
}

/** Texts may hold the tags HighLight, Underline and Bold. */
export type InstructionItem =
  | { kind: 'step'; step?: number; label: string; value?: Record<string, string> }
  | { kind: 'points'; points: readonly string[] }
  | { kind: 'message'; message: string }
  | { kind: 'image'; src: IconSource; message: string }
  | { kind: 'disclaimer'; text: string }
  | AccordionItem;

export interface AddFundsMethodData {
  label: string;
  /** The transfer type that is confirmed. */
  value: AddFundTransferType | 'FPS_PAYMENT';
  strings: { note_text: string; onboarding_screen_caption?: string; number_text?: string } | '';
  details: MethodDetailRow[];
  instructions?: InstructionItem[];
  defaultValues?: { currency: Currency };
}

export type AddFundsMethodsData = Partial<Record<string, AddFundsMethodData>>;
