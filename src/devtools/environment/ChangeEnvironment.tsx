/*
 * Shows a dialog that switches the app between production and UAT, where each region has its own
 * environment for the services and for the website. `EnvironmentForm` begins with what the store
 * holds and keeps all edits as a local draft. Only Update hands the draft to `setEnvironment`,
 * which stores it and closes the dialog; Cancel and dismissing leave the store as it was.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { DEFAULT_UATS, type Environments, PRODUCTION } from '@/app/request/urls/environments';
import { COUNTRIES, type Country } from '@/constants/countries';
import { DevCheckbox } from '@/devtools/menu/DevCheckbox';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ToggleButton } from '@/ui/controls/ToggleButton';
import { ZUITextInput } from '@/ui/fields/ZUITextInput';
import { ZUIModal } from '@/ui/modals/ZUIModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { addPackage } from '@/ui/testIds';
import { makeStyles } from '@/ui/theme/useTheme';

import { type EnvironmentChoice, ENVIRONMENTS, setEnvironment } from './setEnvironment';

const changeEnvPopupTestIDs = addPackage({
  SKIP_NON_PROD_CHECKBOX: 'skip_non_prod_checkbox',
  RESET_CTA: 'reset_cta',
  ENV_CANCEL_CTA: 'env_cancel_cta',
  ENV_UPDATE_CTA: 'env_update_cta',
});

interface ChangeEnvironmentProps {
  isVisible: boolean;
  /**
   * Called on cancelling and dismissing, and by `setEnvironment` once the update is stored.
   */
  onClose: () => void;
}

/** Which backend the app talks to, region by region. */
export const ChangeEnvironment = ({ isVisible, onClose }: ChangeEnvironmentProps) => (
  <ZUIModal
    isVisible={isVisible}
    title="Change environment"
    showCloseBtn={false}
    onDismiss={onClose}
  >
    <EnvironmentForm onClose={onClose} />
  </ZUIModal>
);

const choices = Object.values(ENVIRONMENTS).map((value) => ({ label: value, value }));
/**
 * Only the label is in capitals. The value stays as it is, because it is the key into `uats`.
 */
const regions = Object.values(COUNTRIES).map((value) => ({ label: value.toUpperCase(), value }));

/**
 * Only the services are compared, not the website. A single region that is elsewhere makes the
 * whole setting count as UAT.
 */
const isProduction = (uats: Environments) =>
  Object.values(uats).every(({ API }) => API === PRODUCTION);

function EnvironmentForm({ onClose }: { onClose: () => void }) {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const stored = useAppSelector((state) => state.urlReducer);
  // The choice isn't read from the store but worked out from the stored environments.
  const isProd = isProduction(stored.uats);
  const [choice, setChoice] = useState<EnvironmentChoice>(
    isProd ? ENVIRONMENTS.PROD : ENVIRONMENTS.UAT,
  );
  // With production stored, the draft starts from the UAT defaults, so switching to UAT doesn't
  // offer production's names. As with the other states here, the first value counts: a later
  // change in the store doesn't overwrite the form.
  const [uats, setUats] = useState(isProd ? DEFAULT_UATS : stored.uats);
  // Decides only whose fields are in view. The drafts of the other regions are kept, and Update
  // hands over all of them.
  const [region, setRegion] = useState<Country>(COUNTRIES.SG);
  const [skipNonProd, setSkipNonProd] = useState(stored.skipNonProd);
  // Copies both levels, so the region's other field and the other regions survive. With "sg" in
  // view, `edit({ API: 'x' })` changes the services of "sg" and nothing else.
  const edit = (change: Partial<Environments[Country]>) =>
    setUats({ ...uats, [region]: { ...uats[region], ...change } });
  // Changes the form only: the store keeps its settings until Update. The region in view stays
  // too.
  const reset = () => {
    setChoice(ENVIRONMENTS.UAT);
    setUats(DEFAULT_UATS);
    setSkipNonProd(false);
  };
  // The flags have no field here. They are passed through because `setEnvironment` writes them
  // along with the rest. The `uats` go along even for production, where they aren't used.
  const update = () =>
    dispatch(setEnvironment({ choice, uats, flags: stored.flags, skipNonProd }, onClose));
  // Environment names aren't ordinary words, so the keyboard mustn't correct or capitalise them.
  // `as const` keeps 'none' from widening to a plain string.
  const nameProps = { autoCapitalize: 'none', autoCorrect: false, spellCheck: false } as const;
  return (
    <View style={styles.form}>
      <ToggleButton
        aria-label="Environment"
        value={choice}
        options={choices}
        onChange={setChoice}
      />
      {choice === ENVIRONMENTS.UAT && (
        <>
          <ToggleButton aria-label="Region" value={region} options={regions} onChange={setRegion} />
          <ZUITextInput
            {...nameProps}
            label="Environment of the services"
            value={uats[region].API}
            onChangeText={(API) => edit({ API })}
          />
          <ZUITextInput
            {...nameProps}
            label="Environment of the website"
            value={uats[region].APP_URL}
            onChangeText={(APP_URL) => edit({ APP_URL })}
          />
        </>
      )}
      <DevCheckbox
        label="Skip non-production"
        value={skipNonProd}
        testID={changeEnvPopupTestIDs.SKIP_NON_PROD_CHECKBOX}
        onChange={setSkipNonProd}
      />
      <ZUITextButton testID={changeEnvPopupTestIDs.RESET_CTA} style={styles.reset} onPress={reset}>
        Reset
      </ZUITextButton>
      <View style={styles.buttons}>
        <ZUIButton
          variant="outlined"
          size="medium"
          testID={changeEnvPopupTestIDs.ENV_CANCEL_CTA}
          containerStyle={styles.button}
          onPress={onClose}
        >
          Cancel
        </ZUIButton>
        <ZUIButton
          size="medium"
          testID={changeEnvPopupTestIDs.ENV_UPDATE_CTA}
          containerStyle={styles.button}
          onPress={update}
        >
          Update
        </ZUIButton>
      </View>
    </View>
  );
}

/**
 * `flex: 1` gives Cancel and Update the same width.
 */
const useStyles = makeStyles(({ spacing }) => ({
  form: { gap: spacing.s4 },
  reset: { alignSelf: 'flex-start' },
  buttons: { flexDirection: 'row', gap: spacing.s3 },
  button: { flex: 1, minWidth: 0 },
}));
