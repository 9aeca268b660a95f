import { useState } from 'react';
import { Keyboard, Pressable, StyleSheet, Text, TextInput, View } from 'react-native';

import { handleDeepLink } from '@/app/links/linkSources';
import { useAppSelector } from '@/store/hooks';
import { selectShowDevDeeplinkInputBox } from '@/store/ui/selectors';
import { addPackage } from '@/ui/testIds';
import { lightColors } from '@/ui/theme/tokens';

const testIDs = addPackage({
  CONTAINER: 'dev_deeplink_container',
  INPUT: 'dev_deeplink_input',
  SUBMIT: 'dev_deeplink_submit',
});

/**
 * Opens a link as if it had come from outside. Collapsed, it is a dot that only automated tests find. They set the
 * field's text without focusing it, so the plain components of the phone do.
 */
export function DevDeeplinkNavigation() {
  const isExpanded = useAppSelector(selectShowDevDeeplinkInputBox);
  const [link, setLink] = useState('');
  const open = () => {
    handleDeepLink(link, undefined, false, true);
    Keyboard.dismiss();
    setLink('');
  };
  const height = isExpanded ? 27 : 4;
  return (
    <View
      testID={testIDs.CONTAINER}
      style={[styles.box, isExpanded ? styles.expanded : styles.collapsed]}
    >
      <TextInput
        aria-label="Developer link"
        tabIndex={-1}
        value={link}
        autoCapitalize="none"
        testID={testIDs.INPUT}
        style={[styles.field, { height }]}
        onChangeText={setLink}
      />
      <Pressable
        role="button"
        aria-label="GO!!"
        tabIndex={-1}
        testID={testIDs.SUBMIT}
        style={[styles.button, { height }]}
        onPress={open}
      >
        {isExpanded && <Text style={styles.label}>GO!!</Text>}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { position: 'absolute', top: 60, right: 5, zIndex: 1, justifyContent: 'space-between' },
  expanded: { width: 200, height: 64 },
  collapsed: { width: 4, height: 10, overflow: 'hidden' },
  field: {
    padding: 0,
    paddingHorizontal: 4,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: lightColors.B04,
    color: lightColors.B01,
    backgroundColor: lightColors.W01,
  },
  button: { alignItems: 'center', justifyContent: 'center', backgroundColor: lightColors.B07 },
  label: { color: lightColors.W01, fontSize: 12 },
});
