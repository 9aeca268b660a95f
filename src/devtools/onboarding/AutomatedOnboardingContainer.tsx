/*
 * Offers an invented person and a list of steps, and starts runs that go on outside the component.
 * `automatedRun` holds the state of the current run; the page subscribes to it and shows it in
 * `Progress`. "Create account" hands over the ticked steps with a function that signs the person
 * up, and `ManagedPortfolio` hands over the steps of a portfolio for whoever holds an access
 * token. Both go through the same run, so one card shows the progress of either, and a run under
 * way disables the second button.
 */
import { useRef, useState, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import type Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getPortfolioMetadata } from '@/app/init/store/selectors';
import { enterApp } from '@/auth/store/session';
import { COUNTRIES } from '@/constants/countries';
import { withCheckSign } from '@/constants/identityNumbers';
import { PORTFOLIO_TYPES, type PortfolioType } from '@/constants/portfolios';
import { STAFF_DOMAIN, toStaffEmail } from '@/devtools/environment/staffDomain';
import { DevCheckbox } from '@/devtools/menu/DevCheckbox';
import { selectAppCountry } from '@/localisation/store/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getIsUserAuthenticated } from '@/store/ui/selectors';
import { getAccessToken } from '@/store/user/selectors';
import { ZUISingleSelectDropdown } from '@/ui/fields/ZUISingleSelectDropdown';
import { ZUITextInput } from '@/ui/fields/ZUITextInput';
import { FailurePopup } from '@/ui/modals/FailurePopup';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';
import { getIsAIPortfolio, getIsPlovaPortfolio } from '@/utils/portfolios';

import { automatedRun, type Run } from './automatedRun';
import { getRandomString } from './automatedSteps';
import { createAccount } from './createAccount';
import { completeManagedOnboarding, getManagedOnboardingSteps } from './managedSteps';
import { getUnifiedSteps } from './unifiedSteps';

/**
 * Shown as a fixed prefix and put before the typed digits: 81234567 becomes `+65-81234567`.
 */
const DIALLING_CODE = '+65';

const EmailSuffix = () => (
  <ZUITextView variant="Body2-Reg" style={{ marginRight: 12 }}>{`@${STAFF_DOMAIN}`}</ZUITextView>
);
const NumberPrefix = () => (
  <ZUITextView variant="Body2-Reg" color="B04" style={{ marginLeft: 12 }}>
    {DIALLING_CODE}
  </ZUITextView>
);

/** Somebody whom no earlier run has made. */
const inventPerson = () => ({
  name: `test.${getRandomString(6).toLowerCase()}`,
  mobile: `8${getRandomString(7, true)}`,
  identityNumber: withCheckSign(`S${getRandomString(7, true)}F`),
});

/** Makes a test account and answers its onboarding, or that of the first managed portfolio. */
export function AutomatedOnboardingContainer() {
  const styles = useStyles();
  // The footer lies outside the scroll view and adds the bottom inset itself: 34 gives a padding
  // of 50.
  const { bottom } = useSafeAreaInsets();
  // The run isn't React state, so leaving the page doesn't lose it. `get` has to return the same
  // object until something changes, or React would render again and again.
  const run = useSyncExternalStore(automatedRun.subscribe, automatedRun.get);
  // Passed uncalled, so one person is invented on mount and not at each render.
  const [person, setPerson] = useState(inventPerson);
  // Holds the values of the unticked steps, not the ticked ones. Everything is therefore ticked at
  // first, and the choice outlasts the rebuilding of `steps` at each render.
  const [left, setLeft] = useState<readonly string[]>([]);
  const isSingapore = useAppSelector(selectAppCountry) === COUNTRIES.SG;
  // Before the first run `run` is undefined, and the comparison with false then gives false, not
  // "running".
  const isRunning = run?.isOver === false;
  const scroll = useRef<Animated.ScrollView>(null);
  // The progress card stands at the top, while the buttons that start a run can be far below it.
  const showProgress = () => scroll.current?.scrollTo({ y: 0 });

  // Built anew at each render, so the steps carry the number and identity number as they now stand
  // in the fields.
  const steps = getUnifiedSteps(`${DIALLING_CODE}-${person.mobile}`, person.identityNumber);
  const submit = () => {
    const kept = steps.filter(({ value }) => !left.includes(value));
    // The run calls this function with steps of its own, `followed`, and those go to
    // `createAccount` in place of `kept`. The last argument names the sign-up, which comes before
    // the steps and has a line of its own in the card.
    automatedRun.start(
      kept,
      (followed, onSuccess, onFailure) =>
        createAccount(toStaffEmail(person.name), followed, onSuccess, onFailure),
      'Sign-up',
    );
    // The next press then makes a different account. The run just started isn't touched, because
    // its function and steps were made with the old person.
    setPerson(inventPerson());
    showProgress();
  };
  const field = (key: keyof typeof person) => ({
    value: person[key],
    autoCapitalize: 'none' as const,
    autoCorrect: false,
    spellCheck: false,
    // Trimmed at each keystroke, so a field of mere spaces is empty and keeps "Create account"
    // disabled.
    onChangeText: (text: string) => setPerson({ ...person, [key]: text.trim() }),
  });
  return (
    <View style={styles.page}>
      <AnimatedBarWrapper
        ref={scroll}
        showBackButton
        product={null}
        title="Automated onboarding"
        contentContainerStyle={styles.content}
      >
        <View style={styles.top} />
        {run && <Progress run={run} />}
        <ZUITextInput {...field('name')} label="Email" RightComponent={<EmailSuffix />} />
        <ZUITextInput
          {...field('mobile')}
          label="Mobile number"
          keyboardType="number-pad"
          LeftComponent={<NumberPrefix />}
        />
        <ZUITextInput {...field('identityNumber')} label="Identity number" />
        <View style={styles.steps}>
          {steps.map(({ label, value }) => (
            <DevCheckbox
              key={value}
              label={label}
              value={!left.includes(value)}
              onChange={(isKept) =>
                setLeft(isKept ? left.filter((one) => one !== value) : [...left, value])
              }
            />
          ))}
        </View>
        <ManagedPortfolio isEnabled={isSingapore && !isRunning} onStart={showProgress} />
        <ZUITextView variant="Caption1-Reg" color="B03">
          {isSingapore
            ? 'The account gets the password of all test accounts. Whoever is logged in is logged out first.'
            : 'These steps are those of Singapore. Choose that region first.'}
        </ZUITextView>
      </AnimatedBarWrapper>
      <View style={[styles.footer, { paddingBottom: bottom + 16 }]}>
        <ZUIButton
          disabled={!isSingapore || Object.values(person).includes('')}
          showLoader={isRunning}
          onPress={submit}
        >
          Create account
        </ZUIButton>
      </View>
    </View>
  );
}

/** The extension, for whoever is logged in or has just been made. */
function ManagedPortfolio({ isEnabled, onStart }: { isEnabled: boolean; onStart: () => void }) {
  const styles = useStyles();
  // An empty token means that nobody is logged in. An account just made brings one, so this button
  // becomes usable after the sign-up without entering the app.
  const isSomebodyHere = useAppSelector(getAccessToken) !== '';
  const metadata = useAppSelector(getPortfolioMetadata);
  // Chosen before any metadata is there, so the button has a valid type even if the list is still
  // empty.
  const [type, setType] = useState<PortfolioType>(PORTFOLIO_TYPES.CORE_BALANCED);
  const [isShort, setShort] = useState(false);
  // Themed portfolios are told apart by `theme`, so it comes before `type`; where it is null or
  // undefined, `type` identifies the offer. Two kinds of portfolio are left out of the list.
  const offers = metadata
    .map((one) => ({ label: one.name, value: (one.theme ?? one.type) as PortfolioType }))
    .filter(({ value }) => !getIsPlovaPortfolio(value) && !getIsAIPortfolio(value));
  return (
    <View style={styles.steps}>
      <ZUISingleSelectDropdown
        label="Managed portfolio"
        value={type}
        menuItems={offers}
        onSelect={setType}
      />
      <DevCheckbox
        label="Without employment and declarations"
        value={isShort}
        onChange={setShort}
      />
      <ZUIButton
        variant="outlined"
        disabled={!isEnabled || !isSomebodyHere}
        onPress={() => {
          // The steps are made at the press, from the type and the tick of that moment. No third
          // argument is given, as there is no sign-up to show.
          automatedRun.start(getManagedOnboardingSteps(type, isShort), completeManagedOnboarding);
          onStart();
        }}
      >
        Open the portfolio
      </ZUIButton>
    </View>
  );
}

/**
 * Both tables are indexed by a step's status, so a new status needs an entry in each. The sign is
 * for the eye; the word goes into the accessible label, as in "Sign-up: done".
 */
const marks = { waiting: '·', running: '…', done: '✓', failed: '✗' };
const words = { waiting: 'waiting', running: 'under way', done: 'done', failed: 'failed' };

function Progress({ run: { steps, isOver, failure } }: { run: Run }) {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  // Tells a person who has a token from one who is already in the app. "Open the app" is for the
  // first case, after the run has ended.
  const isInside = useAppSelector(getIsUserAuthenticated);
  const isSomebodyHere = useAppSelector(getAccessToken) !== '';
  // The failure text that was last dismissed. The run keeps its `failure`, so without this the
  // popup would open again at once; a different text opens it anew.
  const [seen, setSeen] = useState<string>();
  return (
    <View style={styles.card}>
      {steps.map(({ label, status }) => (
        <ZUITextView
          key={label}
          aria-label={`${label}: ${words[status]}`}
          color={status === 'failed' ? 'R02' : status === 'done' ? 'GR02' : 'B03'}
        >
          {`${marks[status]} ${label}`}
        </ZUITextView>
      ))}
      {isOver && !isInside && isSomebodyHere && (
        <ZUIButton
          onPress={() => {
            // The run would outlast this page, so it is dropped before the app is entered.
            automatedRun.forget();
            dispatch(enterApp());
          }}
        >
          Open the app
        </ZUIButton>
      )}
      <FailurePopup
        isVisible={isOver && failure !== undefined && failure !== seen}
        text={failure ?? ''}
        onDismiss={() => setSeen(failure)}
      />
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.G01 },
  content: { gap: spacing.s5, paddingHorizontal: spacing.s4, paddingBottom: spacing.s8 },
  top: { height: spacing.s1 },
  steps: { gap: spacing.s3 },
  card: {
    gap: spacing.s2,
    padding: spacing.s4,
    borderRadius: radius.l,
    backgroundColor: colors.W01,
  },
  footer: { paddingTop: spacing.s3, paddingHorizontal: spacing.s4 },
}));
