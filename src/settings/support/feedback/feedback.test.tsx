import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { LocalizedStrings } from '@/localisation/strings';
import { openScreen } from '@/testing/openScreen';
import { aFile, carryUploads, pickFiles } from '@/testing/pickFiles';
import { settle } from '@/testing/settle';
import { watchBodies } from '@/testing/watchBodies';
import { ZUIToast } from '@/ui/feedback/ZUIToast';

import { getValidations } from './feedbackForm';

const press = async (name: string | RegExp) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
};

const write = async (text: string) => {
  await press(/^Topic/);
  fireEvent.press(screen.getByText('I have a new idea'));
  fireEvent.changeText(screen.getByLabelText('Your feedback'), text);
};

const upload = async (name: string) => {
  pickFiles(aFile(name, { type: 'image/png' }));
  await press('Upload');
  fireEvent.press(await screen.findByText('Choose a file'));
  await screen.findByText(name);
};

test.each([
  ['    ', 'Enter your feedback'],
  ['  abc  ', 'Use at least 4 characters'],
  [' abcd ', undefined],
  ['a'.repeat(1000), undefined],
  ['a'.repeat(1001), 'Use 1,000 characters or fewer'],
])('feedback of %j: %s', (feedback, message) => {
  const rules = getValidations(LocalizedStrings.brand_refresh.feedback_modal.form_fields);
  const check = () => rules.validateSync({ topic: 'NEW_IDEA', feedback });
  if (message) expect(check).toThrow(message);
  else expect(check).not.toThrow();
});

test('a refusal keeps what was written; the next try brings the last picture along', async () => {
  const toast = jest.spyOn(ZUIToast, 'show');
  const { backend } = await openScreen('mei', Routes.CONTACT);
  await press(/Share your feedback/);
  const sent = watchBodies(backend, 'FEEDBACK', 'POST');
  await press('Send feedback');
  // The field's message says the same as its placeholder.
  expect(screen.getAllByText('Choose a topic')).toHaveLength(2);
  expect(sent).toEqual([]);

  await write(' Please add dark charts ');
  backend.faults.next('FEEDBACK', { status: 400, message: 'Not now' });
  await press('Send feedback');
  expect(toast).toHaveBeenCalledWith('Not now', expect.objectContaining({ type: 'error' }));

  carryUploads();
  await upload('one.png');
  await press(/delete/i);
  await press('Delete');
  await upload('two.png');
  sent.length = 0;
  const send = screen.getByRole('button', { name: 'Send feedback' });
  fireEvent.press(send);
  fireEvent.press(send);
  await settle();
  expect(sent).toEqual([
    {
      topic: 'NEW_IDEA',
      feedback: 'Please add dark charts',
      imageUrls: [expect.stringContaining('/uploads/')],
    },
  ]);
  expect(screen.getByText('Thank you!')).toBeOnTheScreen();
  // The refusal goes with the next try.
  await waitFor(() => expect(screen.queryByText('Not now')).toBeNull());
  await press('Close');
  expect(navigationRef.getCurrentRoute()?.name).toBe(Routes.CONTACT);
});
