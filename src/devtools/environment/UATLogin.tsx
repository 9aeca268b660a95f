/*
 * Logs test accounts in by address: from a typed name, from a tap in the list or from the route's
 * parameters. All three ways end in `send`, which dispatches the login and, when it is over,
 * counts the attempt for that address in the current country. The stored counts in turn make up
 * the list and its order. A loader covers the page while an attempt runs.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useParams } from '@/app/navigation/useParams';
import { getUatAccounts } from '@/app/request/urls/selectors';
import { updateUatAccountCount } from '@/app/request/urls/slice';
import { DEV_ROUTES } from '@/constants/routes';
import { ArrowRight } from '@/forms-charts/icons/ArrowRight';
import { Cancel } from '@/forms-charts/icons/Cancel';
import { selectAppCountry } from '@/localisation/store/selectors';
import { showAlert } from '@/platform/showAlert';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loginUATUser } from '@/store/user/testLogin';
import { ZUIPageWrapper } from '@/ui/bars/ZUIPageWrapper';
import { Loader } from '@/ui/feedback/Loader';
import { ZUITextInput } from '@/ui/fields/ZUITextInput';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { KeyboardHandledScrollView } from '@/ui/wrappers/KeyboardHandledScrollView';

import { STAFF_DOMAIN, toStaffEmail } from './staffDomain';

const testIds = addPackage({ EMAIL_FIELD: 'uat_email', UAT_SUBMIT: 'uat_submit' });

export interface UATLoginParams {
  /**
   * A whole address. Without `login`, just the part before the @ is put in the field.
   */
  email?: string;
  /** Logs in at once. */
  login?: boolean;
}

/** Logs a test account in with one tap: the ones used most stand first. */
export function UATLogin() {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const { email, login } = useParams(DEV_ROUTES.UAT_LOGIN);
  const country = useAppSelector(selectAppCountry);
  // Attempts by address, for the current country only; each country has its own list.
  const accounts = useAppSelector(getUatAccounts)[country];
  // Only what stands before the @; `toStaffEmail` adds the domain.
  const [name, setName] = useState('');
  const [isLoading, setLoading] = useState(false);
  // The parameters that were last taken over. It starts undefined, so parameters present on the
  // first render count as new, while a screen opened without them skips the block below.
  const [followed, setFollowed] = useState<UATLoginParams>();
  // The parameters can change while the screen stays mounted. Comparing them during rendering sets
  // the loader or the field before anything outdated is shown. They have to be remembered in the
  // same step, or every render would set state again.
  if (followed?.email !== email || followed?.login !== login) {
    setFollowed({ email, login });
    if (login) setLoading(true);
    else if (email) setName(email.split('@')[0] ?? '');
  }

  // Expects the loader to be on already: `logIn` turns it on for a press, the block above for
  // parameters.
  const send = (address: string) => {
    // Runs after a failure as well, so a refused address is counted and listed too.
    const finish = () => {
      setLoading(false);
      dispatch(updateUatAccountCount({ email: address, country }));
    };
    // Takes the loader away before the alert is shown.
    const fail = () => {
      finish();
      showAlert('Something went wrong!');
    };
    // The outcome arrives through the two callbacks, so nothing waits for what the dispatch
    // returns.
    void dispatch(loginUATUser(address, finish, fail));
  };
  const logIn = (address: string) => {
    setLoading(true);
    send(address);
  };
  // An effect event sees the latest name and country without being a dependency of the effect.
  // Were they dependencies, typing would log in again. If the parameters have no email, the name
  // in the field is used.
  const logInAtOnce = useEffectEvent(() => send(email ?? toStaffEmail(name)));
  // Runs on mounting and when a parameter changes. Opening the screen again with the same
  // parameters while it is mounted sends nothing.
  useEffect(() => {
    if (login) logInAtOnce();
  }, [email, login]);

  // The highest count comes first: for counts of 1 and 3, `other - one` is 2, which moves the
  // second ahead. `Object.entries` makes a new array, so sorting it in place doesn't touch the
  // store.
  const listed = Object.entries(accounts).sort(([, one], [, other]) => other - one);
  return (
    <ZUIPageWrapper navigationBarProps={{ title: 'UAT LOGIN' }}>
      <KeyboardHandledScrollView contentContainerStyle={styles.page}>
        <View style={styles.form}>
          <ZUITextInput
            aria-label="Email"
            placeholder="Enter email"
            keyboardType="ascii-capable"
            autoCapitalize="none"
            autoCorrect={false}
            spellCheck={false}
            value={name}
            testID={testIds.EMAIL_FIELD}
            containerStyle={styles.field}
            actionButtonIcon={name ? Cancel : undefined}
            actionButtonLabel="Clear"
            RightComponent={
              <ZUITextView
                variant="Body1-Reg"
                style={styles.domain}
              >{`@${STAFF_DOMAIN}`}</ZUITextView>
            }
            onActionButtonPress={() => setName('')}
            onChangeText={setName}
          />
          <ZUIButton
            aria-label="Log in"
            size="small"
            icon={ArrowRight}
            iconContainerStyles={styles.icon}
            contentStyle={styles.submitContent}
            containerStyle={styles.submit}
            disabled={name === ''}
            testID={testIds.UAT_SUBMIT}
            onPress={() => logIn(toStaffEmail(name))}
          />
        </View>
        {listed.map(([address]) => (
          <View key={address}>
            <AnimatedRipple
              role="button"
              aria-label={undefined}
              style={styles.account}
              onPress={() => logIn(address)}
            >
              <ZUITextView variant="Body1-Reg">{address}</ZUITextView>
            </AnimatedRipple>
            <ZUIDivider />
          </View>
        ))}
      </KeyboardHandledScrollView>
      {isLoading && (
        <View style={StyleSheet.absoluteFill}>
          <Loader withOverlay />
        </View>
      )}
    </ZUIPageWrapper>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { padding: spacing.s4 },
  form: { flexDirection: 'row', gap: spacing.s3, marginBottom: spacing.s3 },
  field: { flex: 1 },
  domain: { marginRight: spacing.s3 },
  submit: { width: '20%', minWidth: 0 },
  submitContent: { marginHorizontal: 0 },
  icon: { marginRight: 0 },
  account: { minHeight: 48, justifyContent: 'center' },
}));
