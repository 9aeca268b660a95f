/*
 * Lists the portfolios of the recommended basket that get money, each with its role, picture and
 * share, and asks the user to confirm them. The basket comes from `useRecommendation`; until it is
 * there, `Waiting` takes the whole page. Confirming goes through `send`, which receives the step
 * and the navigation callback, while going back calls the navigation directly and sends nothing.
 * Nothing on this page edits the shares.
 */
import { View } from 'react-native';

import { getPortfolioNameAndIconByType } from '@/app/init/store/selectors';
import { useTranslations } from '@/localisation/context';
import { ellipsizeString } from '@/localisation/text';
import { StepKeys } from '@/onboarding/flow/store/steps';
import { useAppSelector } from '@/store/hooks';
import { ActionBar } from '@/ui/bars/ActionBar';
import { Message } from '@/ui/feedback/Message';
import { AppImage } from '@/ui/images/AppImage';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { addPackage } from '@/ui/testIds';
import { makeStyles } from '@/ui/theme/useTheme';
import { getsMoney, keyOf } from '@/wealth/catalogue/store/basketEntries';
import type { RecommendedPortfolio } from '@/wealth/catalogue/store/records';
import { Chip } from '@/wealth/create/recommender/basket/Chip';
import { useRecommendation } from '@/wealth/create/recommender/basket/useRecommendation';
import { Heading } from '@/wealth/create/recommender/Heading';
import type { QuizStepProps } from '@/wealth/create/recommender/quiz/step';
import { useQuizAnswer } from '@/wealth/create/recommender/quiz/useQuizAnswer';
import { RecText } from '@/wealth/create/recommender/RecText';
import { StepBody } from '@/wealth/create/recommender/StepBody';

import { Panel } from './Panel';
import { Waiting } from './Waiting';

/**
 * These ids belong to this page alone and aren't shared through the recommender's common tables.
 */
const testIDs = addPackage({ CONTAINER: 'CONTAINER_PORTFOLIO_CONFIRM' });

/**
 * Limit handed to `ellipsizeString` for a portfolio's title in a row.
 */
const LONGEST_NAME = 24;

/** The basket that was made in the onboarding, once more. Confirming it ends the recommender's step. */
export function PortfolioConfirmationContainer({
  navigateToKYCScreen,
}: Pick<QuizStepProps, 'navigateToKYCScreen'>) {
  const styles = useStyles();
  const texts = useTranslations().portfolio_confirmation_screen;
  // `hasFailed` matters only while `data` is missing: once there is a basket the list is drawn,
  // whatever the flag says.
  const { data, hasFailed, retry } = useRecommendation();
  // This hook has to stay above the early return below, because React needs the same hooks in the
  // same order on every render, with or without data.
  const { send } = useQuizAnswer();
  if (!data) return <Waiting hasFailed={hasFailed} retry={retry} />;

  const portfolioListHeader = (
    <View style={styles.line}>
      <RecText variant="caption2" tone="B03">
        {texts.portfolio_text}
      </RecText>
      <RecText variant="caption2" tone="B03">
        {texts.allocation_text}
      </RecText>
    </View>
  );
  // Flattens the roles into one list of rows. A role with two funded portfolios gives two rows
  // that both carry its name, and a role whose portfolios are all filtered out leaves no trace.
  // The keys must be unique across all roles, since the rows end up as siblings in one array.
  const renderPortfolioList = () =>
    data.allocations.flatMap(({ role, portfolios }) =>
      portfolios
        .filter(getsMoney)
        .map((entry) => <Row key={keyOf(entry)} title={role} entry={entry} />),
    );
  // `send` is given `navigateToKYCScreen` itself, not the result of a call, so moving on is left
  // to `send`. The back button passes `isPreviousScreen` to turn the same callback into a step
  // back.
  const footer = (
    <ActionBar>
      <View style={styles.buttons}>
        <ZUIButton
          uppercase
          size="medium"
          onPress={() => send({ currentStep: StepKeys.REC_RESULT }, navigateToKYCScreen)}
        >
          {texts.confirm_cta}
        </ZUIButton>
        <ZUITextButton
          containerStyle={styles.back}
          onPress={() => navigateToKYCScreen({ isPreviousScreen: true })}
        >
          {texts.back_cta}
        </ZUITextButton>
      </View>
    </ActionBar>
  );
  return (
    <StepBody testID={testIDs.CONTAINER} footer={footer}>
      <Heading title={texts.title} text={texts.subtitle} />
      <Message>{texts.banner_text}</Message>
      <Panel style={styles.list}>
        {portfolioListHeader}
        {renderPortfolioList()}
      </Panel>
    </StepBody>
  );
}

/**
 * A component of its own rather than inline markup, because it calls a selector hook per entry,
 * and hooks can't run inside the `map` above.
 */
function Row({ title, entry }: { title: string; entry: RecommendedPortfolio }) {
  const styles = useStyles();
  // Looks the picture up with the same `keyOf` value that serves as the row's React key. The
  // selector returns just the `iconV2` field, so the row depends on that value and not on the
  // object around it.
  const imageUri = useAppSelector(
    (state) => getPortfolioNameAndIconByType(state, keyOf(entry)).iconV2,
  );
  return (
    <View style={styles.row}>
      <AppImage source={{ uri: imageUri }} style={styles.picture} />
      <View style={[styles.words, styles.rest]}>
        <View style={styles.line}>
          <Chip label={title} />
          <RecText variant="subtitle3">{`${entry.allocationPercentage}%`}</RecText>
        </View>
        <RecText variant="body2">{ellipsizeString(entry.title, LONGEST_NAME)}</RecText>
      </View>
    </View>
  );
}

/**
 * `rest` lets the words fill the row beside the fixed picture, whose radius of 20 is half its 40
 * and so makes it a circle.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  words: { gap: spacing.s1 },
  list: { gap: spacing.s4 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  rest: { flex: 1 },
  picture: { width: 40, height: 40, borderRadius: 20, backgroundColor: colors.B06 },
  buttons: { flex: 1, gap: spacing.s3 },
  back: { alignSelf: 'center' },
}));
