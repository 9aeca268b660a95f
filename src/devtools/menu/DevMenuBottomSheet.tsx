/*
 * Builds the developer menu from three kinds of entry. Whether the sheet is open lies in the
 * store, so any code with `dispatch` can open it. Inside, `Entries` turns one list of actions into
 * buttons and keeps in local state which further window lies on top. `Switches` follows, in two
 * kinds: some read and write the store directly, while the others go through `KeptSwitch`, which
 * copies an outside value into state when it mounts and writes every change back.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { navigation } from '@/app/navigation/navigation';
import { ApiUrls } from '@/constants/endpoints';
import { DEV_ROUTES } from '@/constants/routes';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { ChangeEnvironment } from '@/devtools/environment/ChangeEnvironment';
import { ChangeXForwardedForToken } from '@/devtools/environment/ChangeXForwardedForToken';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { logoutUser } from '@/store/account/logout';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { updateTicksUrl } from '@/store/prices/slice';
import { selectShowDevLogs } from '@/store/trade-home/selectors';
import { setShowDevLogs } from '@/store/trade-home/slice';
import { selectIsDevMenuVisible, selectShowDevDeeplinkInputBox } from '@/store/ui/selectors';
import {
  setDevDeeplinkInputBoxVisibility,
  setDevMenuVisibility,
  setFloatingDevButtonVisibility,
} from '@/store/ui/slice';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { makeStyles } from '@/ui/theme/useTheme';

import { clearAllData } from './clearAllData';
import { handleCopy } from './copyTestLink';
import { DevCheckbox } from './DevCheckbox';
import { ExperimentOverrides } from './ExperimentOverrides';
import { devMenuTestIDs as ids } from './testIds';
import { tradeAccountCreation } from './tradeAccountCreation';

/**
 * The windows that open on top of the menu. One value for all of them means that two can't be open
 * at once; undefined means none.
 */
type Layer = 'environment' | 'token' | 'experiments';

/**
 * Entries that do nothing but lead to another screen. A new one needs a line here and a test id,
 * since `Entries` supplies the press handler.
 */
const screens = [
  { label: 'Sent codes', testID: ids.SENT_CODES, route: DEV_ROUTES.SENT_CODES },
  { label: 'Network calls', testID: ids.NETWORK_LOGGING, route: DEV_ROUTES.NETWORK_LOGGING },
  { label: 'UAT login', testID: ids.UAT_LOGIN, route: DEV_ROUTES.UAT_LOGIN },
  {
    label: 'Automated onboarding',
    testID: ids.ONBOARDING,
    route: DEV_ROUTES.AUTOMATED_ONBOARDING,
  },
  { label: 'Component catalogue', testID: ids.COMPONENT_CATALOGUE, route: DEV_ROUTES.CATALOGUE },
  { label: 'Resources', testID: ids.RESOURCE_VIEW, route: DEV_ROUTES.RESOURCES },
] as const;

/** All developer tools. It opens over every screen, for guests too. */
export function DevMenuBottomSheet() {
  const dispatch = useAppDispatch();
  const isVisible = useAppSelector(selectIsDevMenuVisible);
  // The sheet's own dismissal and the entries that leave the menu share this function, so the flag
  // in the store is lowered in one way.
  const close = () => dispatch(setDevMenuVisibility(false));
  return (
    <ZUIBottomSheet isVisible={isVisible} title="Developer menu" onDismiss={close}>
      <Entries onClose={close} />
    </ZUIBottomSheet>
  );
}

function Entries({ onClose }: { onClose: () => void }) {
  // The windows are rendered within the entries, so opening one leaves the menu's flag in the
  // store as it was.
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const [layer, setLayer] = useState<Layer>();
  const closeLayer = () => setLayer(undefined);
  // The menu's flag is in the store and not tied to a screen, so logging out has to lower it
  // explicitly.
  const logOut = () => {
    onClose();
    return dispatch(logoutUser());
  };
  // Labels serve as React keys and must differ from each other. Whatever else an entry holds is
  // spread onto its button, so a field added here becomes a prop there.
  const actions = [
    ...screens.map(({ route, ...entry }) => ({
      ...entry,
      // `route` is taken out before the spread, so that it stays in this handler and doesn't reach
      // the button as a prop.
      onPress: () => {
        // Closed first: the sheet lies over every screen and would otherwise cover the one
        // navigated to.
        onClose();
        navigation.navigate(route);
      },
    })),
    {
      label: 'Change environment',
      testID: ids.CHANGE_ENVIRONMENT,
      // `onClose` isn't called here, because the window is a child of the menu and needs it to
      // stay.
      onPress: () => setLayer('environment'),
    },
    { label: 'Change UAT token', testID: ids.CHANGE_UAT_TOKEN, onPress: () => setLayer('token') },
    { label: 'A/B testing', testID: ids.A_B_TESTING, onPress: () => setLayer('experiments') },
    { label: 'Copy a link to this screen', testID: ids.DEEPLINK, onPress: handleCopy },
    { label: 'Log out', testID: ids.LOGOUT, onPress: logOut },
    { label: 'Clear all data and restart', testID: ids.CLEAR_ALL_DATA, onPress: clearAllData },
  ];
  return (
    <View style={styles.entries}>
      {actions.map(({ label, ...action }) => (
        <ZUITextButton key={label} type="dark" style={styles.action} {...action}>
          {label}
        </ZUITextButton>
      ))}
      <Switches />
      <ChangeEnvironment isVisible={layer === 'environment'} onClose={closeLayer} />
      <ChangeXForwardedForToken modalVisible={layer === 'token'} onClose={closeLayer} />
      <ExperimentOverrides isVisible={layer === 'experiments'} onClose={closeLayer} />
    </View>
  );
}

function Switches() {
  const dispatch = useAppDispatch();
  // Derived from the address and not kept as a flag: any address other than the dummy one shows as
  // off. Switching off sets the real-time address, whatever was in use before.
  const areTicksLively = useAppSelector(
    (state) => state.priceReducer.realTimeTicksUrl === ApiUrls.DUMMY_TICKS,
  );
  const isLinkBoxOpen = useAppSelector(selectShowDevDeeplinkInputBox);
  const areLogsShown = useAppSelector(selectShowDevLogs);
  return (
    <>
      <DevCheckbox
        label="Simulated prices"
        testID={ids.DUMMY_TICKS}
        value={areTicksLively}
        onChange={(isOn) =>
          dispatch(updateTicksUrl(isOn ? ApiUrls.DUMMY_TICKS : ApiUrls.REAL_TIME_TICKS))
        }
      />
      <DevCheckbox
        label="Box for links"
        testID={ids.DEEPLINK_INPUT_BOX}
        value={isLinkBoxOpen}
        onChange={(isOn) => dispatch(setDevDeeplinkInputBoxVisibility(isOn))}
      />
      <DevCheckbox
        label="Log over the screens"
        testID={ids.SHOW_DEV_LOGS}
        value={areLogsShown}
        onChange={(isOn) => dispatch(setShowDevLogs(isOn))}
      />
      <KeptSwitch
        label="Refuse to open brokerage accounts"
        testID={ids.DISABLE_TRADE_ACCOUNT_CREATION}
        read={tradeAccountCreation.isDisabled}
        write={tradeAccountCreation.setDisabled}
      />
      <KeptSwitch
        label="Crash reports from development builds"
        testID={ids.ENABLE_SENTRY_IN_DEV}
        {...stored(STORAGE_KEYS.ENABLE_SENTRY_IN_DEBUG)}
      />
      <KeptSwitch
        label="Floating button"
        testID={ids.ENABLE_FLOATING_BTN}
        {...stored(STORAGE_KEYS.SHOW_DEV_BUTTON)}
        onChange={(isOn) => dispatch(setFloatingDevButtonVisibility(isOn))}
      />
    </>
  );
}

/**
 * Makes the `read` and `write` pair for a stored boolean. A key that was never written gives no
 * value, which counts as off.
 */
const stored = (key: string) => ({
  read: () => keyValueStorage.getBoolean(key) ?? false,
  write: (isOn: boolean) => keyValueStorage.setBoolean(key, isOn),
});

interface KeptSwitchProps {
  label: string;
  testID: string;
  /**
   * Has to answer synchronously, since its result becomes the first state.
   */
  read: () => boolean;
  write: (isOn: boolean) => void;
  /**
   * For what must happen besides the writing. The floating button needs it: storage keeps the
   * choice, but `DevOverlay` looks at the store, so the dispatch makes the button come or go at
   * once.
   */
  onChange?: (isOn: boolean) => void;
}

/** A switch whose value lies outside the store. */
function KeptSwitch({ label, testID, read, write, onChange }: KeptSwitchProps) {
  // `read` is passed uncalled, so React runs it on mount and not on later renders. A change made
  // elsewhere while the switch is mounted doesn't move it.
  const [isOn, setOn] = useState(read);
  return (
    <DevCheckbox
      label={label}
      testID={testID}
      value={isOn}
      onChange={(next) => {
        // Written before the state is set, so if `write` throws, the switch doesn't show a value
        // that wasn't kept.
        write(next);
        setOn(next);
        onChange?.(next);
      }}
    />
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  entries: { gap: spacing.s2 },
  action: { alignSelf: 'flex-start' },
}));
