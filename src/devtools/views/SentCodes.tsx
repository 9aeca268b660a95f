/*
 * Loads the list of messages from the local backend and shows each as a card, with its code set
 * apart when it has one. `fetchOutbox` throws on trouble, `loadOutbox` turns that into one of two
 * callbacks, and `useLoad` hands the outcome to the page as data or failure. The list loads again
 * on focus and by the Refresh button, which appears once there is data.
 */
import { View } from 'react-native';

import { streaming } from '@/app/request/client';
import { useLoad } from '@/app/request/useLoad';
import { LOCAL_HOST } from '@/constants/links';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

/** A mail, SMS, call or push of the local backend. */
interface Message {
  /**
   * Goes straight into `new Date`, so it counts milliseconds; the card shows the first eight
   * characters of the local time, such as 14:05:09.
   */
  time: number;
  channel: string;
  to: string;
  text: string;
  code?: string;
}

/** Not by the shared client: the codes would stand in its log. */
async function fetchOutbox(): Promise<Message[]> {
  const { fetch } = streaming;
  const response = await fetch(`${LOCAL_HOST}/control/outbox`);
  // `fetch` rejects only when no answer comes, so an error status has to be turned into a failure
  // by hand.
  if (!response.ok) throw new Error(`The outbox answers ${response.status}`);
  return (await response.json()) as Message[];
}

async function loadOutbox(done: (messages: Message[]) => void, failed: () => void) {
  // Undefined stands for every failure, be it the network, the status or unreadable JSON. An empty
  // list is truthy, so it still counts as loaded and leads to the text for an empty outbox.
  const messages = await fetchOutbox().catch(() => undefined);
  if (messages) done(messages);
  else failed();
}

/** What the local backend has sent to its customers, the newest first: a one-time code has to be read somewhere. */
export function SentCodes() {
  const styles = useStyles();
  const outbox = useLoad<Message[]>(loadOutbox, {
    refreshOnFocus: true,
  });
  // Cards are keyed by place counted from the oldest: of three messages the newest has key 3, and
  // a fourth gets 4 while the others keep theirs.
  const { data: messages, isLoading, retry } = outbox;
  return (
    <AnimatedBarWrapper
      showBackButton
      product={null}
      title="Sent codes"
      contentContainerStyle={styles.page}
    >
      {isLoading && <Loader />}
      {outbox.hasFailed && (
        <LoadFailed message="Only the local backend shows what it has sent." onRetry={retry} />
      )}
      {messages && (
        <ZUITextButton style={styles.refresh} onPress={outbox.refresh}>
          Refresh
        </ZUITextButton>
      )}
      {messages?.length === 0 && <ZUITextView>Nothing has been sent yet.</ZUITextView>}
      {messages?.toReversed().map(({ time, channel, to, text, code }, index) => (
        <View key={messages.length - index} style={styles.card}>
          <View style={styles.line}>
            <ZUITextView variant="Caption1-Reg" color="B03">{`${channel} to ${to}`}</ZUITextView>
            <ZUITextView variant="Caption1-Reg" color="B03">
              {new Date(time).toTimeString().slice(0, 8)}
            </ZUITextView>
          </View>
          {code && (
            <ZUITextView selectable variant="Price3-Reg">
              {code}
            </ZUITextView>
          )}
          <ZUITextView color="B03">{text}</ZUITextView>
        </View>
      ))}
    </AnimatedBarWrapper>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  page: { gap: spacing.s3, padding: spacing.s4 },
  refresh: { alignSelf: 'flex-end' },
  card: {
    gap: spacing.s1,
    padding: spacing.s4,
    borderRadius: radius.m,
    backgroundColor: colors.W01,
  },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
}));
