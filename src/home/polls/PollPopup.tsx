/*
 * Takes one poll through its stages: the poll itself, then thanks if it was answered, then
 * nothing. The poll component reports back through onClose or onSubmit, and the tab bar is hidden
 * until the closed stage.
 */
import { type ComponentType, useEffect, useState } from 'react';

import type { PollProps } from './constants';
import { ThankYouPopup } from './ThankYouPopup';

interface PollPopupProps extends Omit<
  PollProps,
  'modalVisible' | 'question' | 'onClose' | 'onSubmit'
> {
  component: ComponentType<PollProps>;
  questions: PollProps['question'];
  setTabBarVisible?: (isVisible: boolean) => void;
}

/** One poll, then thanks. Another poll opens it again. */
export const PollPopup = (props: PollPopupProps) => <OpenPoll key={props.pollName} {...props} />;

/**
 * The stage lives as long as the key above: going from "transfer" to "nps" mounts this anew at
 * "poll", while a render with the same name leaves a closed poll closed.
 */
function OpenPoll({ component: Poll, questions, setTabBarVisible, ...poll }: PollPopupProps) {
  const [stage, setStage] = useState<'poll' | 'thanks' | 'closed'>('poll');
  const isOpen = stage !== 'closed';
  // The tabs of the home are away meanwhile.
  useEffect(() => {
    if (!isOpen) return undefined;
    setTabBarVisible?.(false);
    return () => setTabBarVisible?.(true);
  }, [isOpen, setTabBarVisible]);

  const close = () => setStage('closed');
  if (stage === 'thanks') return <ThankYouPopup modalVisible onClose={close} />;
  return (
    isOpen && (
      <Poll
        {...poll}
        modalVisible
        question={questions}
        onClose={close}
        onSubmit={() => setStage('thanks')}
      />
    )
  );
}
