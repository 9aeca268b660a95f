import { ZUITextView } from '@/ui/text/ZUITextView';

/** The body of a `ChoicePopup`, which keeps the space to its buttons itself. */
export const PopupQuestion = ({ children }: { children: string }) => (
  <ZUITextView variant="Body2-Reg" color="B01">
    {children}
  </ZUITextView>
);
