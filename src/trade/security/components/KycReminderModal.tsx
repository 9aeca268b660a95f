/*
 * Fills `NoticeSheet` with a drawing and translated texts, while the parent holds whether it is
 * open. It passes no `onButtonPress`, so the button falls back on `onDismiss`. The drawing is
 * created once, when the module loads, and names its colours instead of fixing their values.
 */
import { createDrawing } from '@/assets/vectors/createDrawing';
import { useActTranslations } from '@/localisation/context';

import { NoticeSheet } from './NoticeSheet';

/** An identity card with a clock at its corner. */
const Drawing = createDrawing(
  [136, 56, 18],
  [
    [
      'M58 70h76a8 8 0 0 1 8 8v46a8 8 0 0 1-8 8H58a8 8 0 0 1-8-8V78a8 8 0 0 1 8-8z',
      'primaryPrimary',
    ],
    ['M67 93a9 9 0 1 0 18 0a9 9 0 1 0-18 0zM61 120a15 14 0 0 1 30 0z', 'primaryContainerLow'],
    ['M102 90h28M102 102h18', 'primaryContainerLow', 4],
    ['M122 126a17 17 0 1 0 34 0a17 17 0 1 0-34 0z', 'primaryOnContainer'],
    ['M139 117v9l6 4', 'primaryContainerLow', 3],
  ],
);

/** For a customer whose identity is still being checked. */
export function KycReminderModal(sheet: { isVisible: boolean; onDismiss: () => void }) {
  const { kyc_reminder_modal, general } = useActTranslations();
  return (
    <NoticeSheet
      {...sheet}
      picture={<Drawing width={160} />}
      title={kyc_reminder_modal.title_text}
      description={kyc_reminder_modal.description_text}
      buttonText={general.okay_cta}
    />
  );
}
