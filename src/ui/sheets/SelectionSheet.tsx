import { type ReactNode, useState } from 'react';

import { type Choice, Choices } from '@/ui/controls/Choices';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';

import { SheetBody } from './SheetBody';

export interface SheetProps {
  isVisible: boolean;
  onDismiss: () => void;
}

interface SelectionProps<Value> {
  title: string;
  choices: readonly Choice<Value>[];
  /** What is chosen each time that the sheet opens. */
  initial?: Value | null;
  /** Stands above the button. */
  note?: string;
  /** What is to be known of the one that is picked. */
  describe?: (value: Value) => ReactNode;
  cta: string;
  ctaTestID?: string;
  isBusy?: boolean;
  onSubmit: (value: Value) => void;
}

/** One answer out of several, which counts once the button is pressed. */
export function SelectionSheet<Value extends string | number>({
  isVisible,
  onDismiss,
  testID,
  ...selection
}: SheetProps & SelectionProps<Value> & { testID?: string }) {
  return (
    <ZUIBottomSheetModal
      isVisible={isVisible}
      scrollable={false}
      title={selection.title}
      testID={testID}
      onDismiss={onDismiss}
    >
      <Selection {...selection} />
    </ZUIBottomSheetModal>
  );
}

function Selection<Value extends string | number>({
  title,
  choices,
  initial,
  note,
  describe,
  cta,
  ctaTestID,
  isBusy,
  onSubmit,
}: SelectionProps<Value>) {
  const [picked, setPicked] = useState(initial);
  const chosen = choices.find(({ value }) => value === picked);
  const footer = (
    <>
      {chosen && describe?.(chosen.value)}
      {Boolean(note) && (
        <ZUITextView variant="Body2-Reg" color="B03">
          {note}
        </ZUITextView>
      )}
      <ZUIButton
        uppercase
        disabled={!chosen}
        showLoader={isBusy}
        testID={ctaTestID}
        onPress={() => chosen && onSubmit(chosen.value)}
      >
        {cta}
      </ZUIButton>
    </>
  );
  return (
    <SheetBody footer={footer}>
      <Choices label={title} choices={choices} value={picked} onChange={setPicked} />
    </SheetBody>
  );
}
