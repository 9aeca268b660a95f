/*
 * Lets a developer type a value for each experiment and keeps the filled ones as a single JSON
 * object in storage. The form edits a copy in state; "Save" writes it and closes, while dismissing
 * the window writes nothing.
 */
import { useState } from 'react';
import { View } from 'react-native';

import {
  DEFAULT_EXPERIMENT_VALUES,
  EXPERIMENT_KEYS,
  EXPERIMENT_POSSIBLE_VALUES,
  type ExperimentKey,
} from '@/constants/flags';
import { AB_TEST_VALUES } from '@/constants/storageKeys';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { ZUITextInput } from '@/ui/fields/ZUITextInput';
import { ZUIModal } from '@/ui/modals/ZUIModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { makeStyles } from '@/ui/theme/useTheme';

/**
 * An experiment without an override has no key here, rather than an empty string.
 */
type Overrides = Partial<Record<ExperimentKey, string>>;

interface ExperimentOverridesProps {
  isVisible: boolean;
  onClose: () => void;
}

/** A developer's own side in each experiment, in place of the remote one. */
export const ExperimentOverrides = ({ isVisible, onClose }: ExperimentOverridesProps) => (
  <ZUIModal isVisible={isVisible} title="A/B testing" onDismiss={onClose}>
    <OverridesForm onClose={onClose} />
  </ZUIModal>
);

/**
 * The wider type allows a lookup with any experiment key, giving undefined where no values are
 * listed.
 */
const possible: Partial<Record<ExperimentKey, object>> = EXPERIMENT_POSSIBLE_VALUES;
/**
 * Values 'a' and 'b' give "a or b". An empty list joins to '', which `||` passes over in favour of
 * the default, and an empty default in favour of "any name"; `??` would stop at the empty string.
 */
const hintFor = (key: ExperimentKey) =>
  Object.values(possible[key] ?? {}).join(' or ') || DEFAULT_EXPERIMENT_VALUES[key] || 'any name';

function OverridesForm({ onClose }: Pick<ExperimentOverridesProps, 'onClose'>) {
  const styles = useStyles();
  const [values, setValues] = useState(
    () => keyValueStorage.getJSON<Overrides>(AB_TEST_VALUES) ?? {},
  );
  const save = () => {
    // A field that was emptied holds '', and dropping it here is how an override is taken back.
    const chosen = Object.entries(values).filter(([, value]) => value !== '');
    // With nothing left the key itself goes, so storage doesn't keep an empty object.
    if (chosen.length > 0) keyValueStorage.setJSON(AB_TEST_VALUES, Object.fromEntries(chosen));
    else keyValueStorage.delete(AB_TEST_VALUES);
    onClose();
  };
  return (
    <View style={styles.form}>
      {Object.values(EXPERIMENT_KEYS).map((key) => (
        <ZUITextInput
          key={key}
          label={key}
          placeholder={hintFor(key)}
          value={values[key] ?? ''}
          autoCapitalize="none"
          autoCorrect={false}
          spellCheck={false}
          onChangeText={(value) => setValues({ ...values, [key]: value.trim() })}
        />
      ))}
      <ZUIButton onPress={save}>Save</ZUIButton>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ form: { gap: spacing.s4 } }));
