/*
 * Shows the tools for a story as tabs, with the chosen tab kept as local state. One table feeds
 * both the tab bar and the scenes, since each of its entries is a route that has its component
 * with it. Every scene scrolls by itself and is given the story, whether its panel reads it or
 * not.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';

import type { CatalogueStory } from '@/devtools/catalogue/sections';
import { TabView } from '@/ui/tabs/TabView';
import { ZUITabBar } from '@/ui/tabs/ZUITabBar';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { ActionsPanel } from './ActionsPanel';
import { BackgroundsPanel } from './BackgroundsPanel';
import { ControlsPanel } from './ControlsPanel';

const NotesPanel = ({ story }: { story: CatalogueStory }) => (
  <ZUITextView color="B03">{story.notes ?? 'No notes.'}</ZUITextView>
);

/**
 * `renderScene` takes `Panel` straight from the route, so a new tab needs no more than an entry
 * here. The order is that of the tabs.
 */
const panels = [
  { key: 'controls', title: 'Controls', Panel: ControlsPanel },
  { key: 'backgrounds', title: 'Backgrounds', Panel: BackgroundsPanel },
  { key: 'actions', title: 'Actions', Panel: ActionsPanel },
  { key: 'notes', title: 'Notes', Panel: NotesPanel },
];

export function Panels({ story }: { story: CatalogueStory }) {
  const styles = useStyles();
  const [index, setIndex] = useState(0);
  // With "handled", a tap on a button works while the keyboard is open, instead of only closing
  // it.
  return (
    <TabView
      lazy
      // A slider among the controls takes the same gesture.
      swipeEnabled={false}
      navigationState={{ index, routes: panels }}
      renderTabBar={(bar) => <ZUITabBar {...bar} condensed />}
      renderScene={({ route: { Panel } }) => (
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.panel}>
          <Panel story={story} />
        </ScrollView>
      )}
      style={styles.panels}
      onIndexChange={setIndex}
    />
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  panels: { borderTopWidth: 1, borderTopColor: colors.B05, backgroundColor: colors.G01 },
  panel: { gap: spacing.s4, padding: spacing.s4, paddingBottom: spacing.s10 },
}));
