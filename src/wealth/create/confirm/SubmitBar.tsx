import { Keyboard } from 'react-native';

import { ActionBar } from '@/ui/bars/ActionBar';
import { ZUIButton } from '@/ui/press/ZUIButton';

interface SubmitBarProps {
  text: string;
  isBusy: boolean;
  disabled?: boolean;
  testID?: string;
  onPress: () => void;
}

/** The one button at the bottom of a page. */
export function SubmitBar({ text, isBusy, onPress, ...button }: SubmitBarProps) {
  const press = () => {
    Keyboard.dismiss();
    onPress();
  };
  return (
    <ActionBar>
      <ZUIButton
        {...button}
        uppercase
        size="medium"
        showLoader={isBusy}
        containerStyle={{ flex: 1 }}
        onPress={press}
      >
        {text}
      </ZUIButton>
    </ActionBar>
  );
}
