import { KeyboardAvoidingView, Platform } from 'react-native';

import { AddChildContainer } from './add/AddChildContainer';

export const AddChildScreen = () => (
  <KeyboardAvoidingView behavior={Platform.OS === 'ios' ? 'padding' : 'height'} style={{ flex: 1 }}>
    <AddChildContainer />
  </KeyboardAvoidingView>
);
