/*
 * Lets the customer change the yearly return and inflation a plan is worked out with, on a bottom
 * sheet with two sliders. Changes are held in a draft inside the sheet and reach the caller
 * through onSave, so dismissing it drops them. The sheet doesn't close itself: the caller owns
 * isVisible and has to change it after a save or a dismissal.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { ADVANCE_OPTIONS_EVENTS as EVENTS } from '@/goals-kids/goals/goalEvents';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { ActBottomSheet } from '@/ui/modals/ActBottomSheet';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { useTheme } from '@/ui/theme/useTheme';

import { DEFAULT_RATES } from './goalPayload';
import { SliderOption } from './SliderOption';

const testIDs = { CONTAINER: 'advanced_modal', SUBMIT_CTA: 'submit_cta' };

/**
 * Follows the defaults, so a rate added there becomes part of this type. It also needs an entry in
 * options and a label in the texts before it gets a slider.
 */
type Rates = typeof DEFAULT_RATES;

/** In percent a year. */
const options = [
  { name: 'expectedReturn', min: 1, max: 12, stepSize: 0.5 },
  { name: 'inflationRate', min: 0.5, max: 8, stepSize: 0.5 },
] as const;

interface AdvancedOptionsModalProps {
  isVisible: boolean;
  rates: Rates;
  onSave: (rates: Rates) => void;
  onDismiss: () => void;
}

/** What the plan is reckoned with. */
export function AdvancedOptionsModal(props: AdvancedOptionsModalProps) {
  const { advanced_options: texts } = useActTranslations().goal_based_investing;
  const { isVisible } = props;
  // Runs when isVisible changes and logs on opening, not on closing. It sits out here because the
  // modal itself stays mounted between openings.
  useEffect(() => {
    if (isVisible) logAnalytics(EVENTS.modalLoad());
  }, [isVisible]);
  return (
    <ActBottomSheet
      isVisible={isVisible}
      title={texts.title}
      testID={testIDs.CONTAINER}
      onDismiss={props.onDismiss}
    >
      <Options {...props} />
    </ActBottomSheet>
  );
}

/** Only there while the sheet is, so that each opening starts from what was saved. */
function Options({ rates, onSave }: AdvancedOptionsModalProps) {
  const { spacing } = useTheme();
  const { advanced_options: texts, rate_text } = useActTranslations().goal_based_investing;
  // The initial value is read on mounting alone, so a change of rates while the sheet is open
  // doesn't touch the draft. Moving inflation from 3 to 3.5 replaces that one field and leaves the
  // return as it was.
  const [draft, setDraft] = useState(rates);
  return (
    <View style={{ gap: spacing.s6 }}>
      {options.map(({ name, ...range }) => (
        <SliderOption
          key={name}
          {...range}
          label={texts.labels[name]}
          valueLabel={rate_text}
          value={draft[name]}
          setValue={(value) => setDraft((now) => ({ ...now, [name]: value }))}
          onSlidingComplete={() => logAnalytics(EVENTS.slide(name))}
        />
      ))}
      <View style={{ gap: spacing.s3 }}>
        <ZUIButton
          uppercase
          testID={testIDs.SUBMIT_CTA}
          onPress={() => {
            // The draft goes out whole. It can hold more than the two rates if the caller passed a
            // larger object, as GoalSetupContainer does with its plan.
            logAnalytics(EVENTS.saveCtaClick());
            onSave(draft);
          }}
        >
          {texts.save_cta}
        </ZUIButton>
        <ZUITextButton
          containerStyle={{ alignSelf: 'center' }}
          hitSlop={10}
          onPress={() => {
            logAnalytics(EVENTS.setDefaultClick());
            // Puts the defaults into the draft and nothing more: they count once the customer
            // saves.
            setDraft(DEFAULT_RATES);
          }}
        >
          {texts.set_default_cta}
        </ZUITextButton>
      </View>
    </View>
  );
}
