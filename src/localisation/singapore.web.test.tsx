import { render, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { Text, View } from 'react-native';

import { startTexts } from './singapore.web';

test('a browser starts with a few texts, and a screen that needs others waits for them', async () => {
  const Screen = () => (
    <Text>{`${startTexts.general.next_cta} ${startTexts.general.session_expiry_text}`}</Text>
  );
  render(
    <View>
      <Suspense fallback={<Text>{startTexts.general.next_cta}</Text>}>
        <Screen />
      </Suspense>
    </View>,
  );
  expect(screen.getByText('Next')).toBeTruthy();
  await screen.findByText('Next Your session has expired. Please log in again.');
  expect(startTexts.settings.settings).toBe('Settings');
  expect(JSON.stringify(startTexts.splash_screen)).toBe(
    '{"loading_text":"Loading","retry_cta":"Retry"}',
  );
});
