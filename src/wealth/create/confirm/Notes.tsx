/*
 * Renders a list of texts as arrowed lines in a captioned card. The caller picks the texts and
 * their order.
 */
import { View } from 'react-native';

import { ArrowRight } from '@/forms-charts/icons/ArrowRight';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { Panel } from './Panel';
import { Section } from './Section';

/** What a customer should know before confirming. */
export function Notes({ caption, notes }: { caption: string; notes: readonly string[] }) {
  const styles = useStyles();
  // The note itself is the key, so two equal texts in one list would clash.
  return (
    <Panel>
      <Section caption={caption}>
        {notes.map((note) => (
          <View key={note} style={styles.note}>
            <View style={styles.arrow}>
              <ZUIIcon source={ArrowRight} size={12} color="B03" />
            </View>
            <ZUITextView variant="Body2-Reg" style={styles.text}>
              {note}
            </ZUITextView>
          </View>
        ))}
      </Section>
    </Panel>
  );
}

/**
 * The text takes the width left by the arrow, which makes a long note wrap inside the row. The
 * arrow's top padding lowers it towards the first line.
 */
const useStyles = makeStyles(({ spacing }) => ({
  note: { flexDirection: 'row', gap: spacing.s2 },
  arrow: { paddingTop: spacing.s1 },
  text: { flex: 1 },
}));
