import { useEffect, useState, useSyncExternalStore } from 'react';
import { View } from 'react-native';

import { SHOW_NETWORK_CALLS } from '@/constants/build';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { type LoggedRequest, requestLog } from './requestLog';

/** The requests that the app has sent, newest first. */
export const NetworkLogging = () => (SHOW_NETWORK_CALLS ? <RequestList /> : null);

function RequestList() {
  const styles = useStyles();
  const requests = useSyncExternalStore(requestLog.subscribe, requestLog.getEntries);
  const [openId, setOpenId] = useState<number>();
  useEffect(() => requestLog.start(), []);
  return (
    <AnimatedBarWrapper
      showBackButton
      product={null}
      title="Network Logger"
      contentContainerStyle={styles.page}
    >
      <View style={styles.spacer} />
      {requests.length === 0 ? (
        <ZUITextView>Requests are recorded from now on. Use the app, then come back.</ZUITextView>
      ) : (
        <ZUITextButton style={styles.clear} onPress={requestLog.clear}>
          Clear
        </ZUITextButton>
      )}
      {requests.map((request) => (
        <RequestCard
          key={request.id}
          request={request}
          isOpen={request.id === openId}
          onPress={() => setOpenId(request.id === openId ? undefined : request.id)}
        />
      ))}
    </AnimatedBarWrapper>
  );
}

function outcomeOf({ status, error, duration }: LoggedRequest) {
  if (duration === undefined) return 'Under way';
  return `${status ?? error}, ${duration} ms`;
}

interface RequestCardProps {
  request: LoggedRequest;
  isOpen: boolean;
  onPress: () => void;
}

function RequestCard({ request, isOpen, onPress }: RequestCardProps) {
  const styles = useStyles();
  const { method, url, startedAt, status, error, duration, headers, body, answer } = request;
  const hasFailed = Boolean(error) || (status ?? 0) >= 400;
  const time = new Date(startedAt).toTimeString().slice(0, 8);
  const color = hasFailed ? 'R02' : duration === undefined ? 'B03' : 'GR02';
  return (
    <View style={styles.card}>
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        aria-expanded={isOpen}
        scaleOnPress={false}
        style={styles.summary}
        onPress={onPress}
      >
        <View style={styles.line}>
          <ZUITextView variant="Sub3-Semi" color={color}>
            {`${method} ${outcomeOf(request)}`}
          </ZUITextView>
          <ZUITextView variant="Caption1-Reg" color="B03">
            {time}
          </ZUITextView>
        </View>
        <ZUITextView variant="Caption1-Reg" color="B07">
          {url}
        </ZUITextView>
      </AnimatedRipple>
      {isOpen && (
        <View style={styles.details}>
          <Part
            title="Headers"
            text={Object.entries(headers)
              .map(([name, value]) => `${name}: ${value}`)
              .join('\n')}
          />
          <Part title="Body" text={body} />
          <Part title="Answer" text={answer} />
        </View>
      )}
    </View>
  );
}

function Part({ title, text }: { title: string; text: string }) {
  if (!text) return null;
  return (
    <View>
      <ZUITextView variant="Caption1-Semi">{title}</ZUITextView>
      <ZUITextView selectable variant="Caption1-Reg">
        {text}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  page: { gap: spacing.s3, padding: spacing.s4 },
  spacer: { height: spacing.s5 },
  clear: { alignSelf: 'flex-end' },
  card: { borderRadius: radius.m, backgroundColor: colors.W01, overflow: 'hidden' },
  summary: { padding: spacing.s4, gap: spacing.s1 },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  details: { padding: spacing.s4, paddingTop: 0, gap: spacing.s3 },
}));
