/*
 * Wraps the search in the screen frame and keeps it clear of the keyboard: iOS adds padding, other
 * platforms get no behaviour set.
 */
import { KeyboardAvoidingView, Platform } from 'react-native';

import { ScreenWrapper } from '@/ui/wrappers/ScreenWrapper';

import { SearchContainer } from './SearchContainer';

const isIos = Platform.OS === 'ios';

export const SearchScreen = () => (
  <ScreenWrapper showStatusBar>
    <KeyboardAvoidingView
      behavior={isIos ? 'padding' : undefined}
      keyboardVerticalOffset={isIos ? 0 : 20}
      style={{ flex: 1 }}
    >
      <SearchContainer />
    </KeyboardAvoidingView>
  </ScreenWrapper>
);
