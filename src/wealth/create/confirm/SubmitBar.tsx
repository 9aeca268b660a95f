/*
 * Puts an optional note and a full-width button into an action bar. Props that aren't picked out
 * by name, such as `disabled` and `testID`, pass straight to the button.
 */
import { Keyboard, View } from 'react-native';

import { ActionBar } from '@/ui/bars/ActionBar';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

interface SubmitBarProps {
  text: string;
  /** What the press will do, where that mustn't be missed. */
  note?: string;
  isBusy: boolean;
  disabled?: boolean;
  testID?: string;
  onPress: () => void;
}

/** The one button at the bottom of a page. */
export function SubmitBar({ text, note, isBusy, onPress, ...button }: SubmitBarProps) {
  const { spacing } = useTheme();
  // The keyboard is told to close before the caller's handler runs, so a handler that navigates or
  // opens something doesn't start with the fields still in focus.
  const press = () => {
    Keyboard.dismiss();
    onPress();
  };
  return (
    <ActionBar>
      <View style={{ flex: 1, gap: spacing.s3 }}>
        {note && (
          <ZUITextView variant="Body2-Reg" style={{ textAlign: 'center' }}>
            {note}
          </ZUITextView>
        )}
        <ZUIButton {...button} uppercase size="medium" showLoader={isBusy} onPress={press}>
          {text}
        </ZUIButton>
      </View>
    </ActionBar>
  );
}
