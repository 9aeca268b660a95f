/** The steps of closing an account, by the number that the screen holds. */
export const STEPS = { START: 0, DECLARATIONS: 1, REQUESTED: 2 } as const;

export interface StepProps {
  testID?: string;
  primaryAction: () => void;
  secondaryAction: () => void;
}
