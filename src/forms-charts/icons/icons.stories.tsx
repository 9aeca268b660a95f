import { View } from 'react-native';

import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';
import { GiftIcon } from '@/funding/add-funds/confirm-deposit/GiftIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';

import { settingsIcons } from './settings/settingsIcons';
import { SingaporeFlag } from './SingaporeFlag';

const icons = { ...settingsIcons, SingaporeFlag, GiftIcon };

const Icons = () => (
  <View style={{ gap: 16 }}>
    {Object.entries(icons).map(([name, Icon]) => (
      <View key={name} style={{ flexDirection: 'row', alignItems: 'center', gap: 16 }}>
        <View style={{ width: 48, alignItems: 'center' }}>
          <Icon />
        </View>
        <ZUITextView>{name}</ZUITextView>
      </View>
    ))}
  </View>
);

export default { title: 'shared/Icons', component: Icons } satisfies StoryDescription;

export const Default: Story = () => <Icons />;
