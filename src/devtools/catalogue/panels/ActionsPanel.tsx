/*
 * Lists the calls held in the shared `loggedCalls` memory in the order they were added, one line
 * each. Clear puts an empty list in its place, which brings back the message for no calls.
 */
import { loggedCalls } from '@/devtools/catalogue/actions';
import { useMemory } from '@/devtools/catalogue/memory';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';

export function ActionsPanel() {
  const calls = useMemory(loggedCalls);
  if (calls.length === 0) return <ZUITextView color="B03">No calls so far.</ZUITextView>;
  return (
    <>
      {calls.map(({ name, values }, index) => (
        // Calls are only added at the end.
        // oxlint-disable-next-line react/no-array-index-key
        <ZUITextView key={index}>{`${name}(${values})`}</ZUITextView>
      ))}
      <ZUITextButton style={{ alignSelf: 'flex-start' }} onPress={() => loggedCalls.set([])}>
        Clear
      </ZUITextButton>
    </>
  );
}
