/*
 * Shows a caption of the search in capitals, marked as a heading for screen readers.
 */
import { ZUITextView } from '@/ui/text/ZUITextView';

export const SearchHeading = ({ children, testID }: { children: string; testID?: string }) => (
  <ZUITextView upperCase role="heading" variant="Label1-Wide" testID={testID}>
    {children}
  </ZUITextView>
);
