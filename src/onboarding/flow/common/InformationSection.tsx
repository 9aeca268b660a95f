/*
 * Renders an icon and a heading over a paragraph, all in the colour B03. The surrounding theme
 * decides what that colour is, unless componentTheme is "dark": then the same elements are wrapped
 * in a provider of the dark theme.
 */
import { View } from 'react-native';

import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as question } from '@/forms-charts/icons/phosphor/chat-teardrop-text';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { darkTheme, makeStyles, ThemeProvider } from '@/ui/theme/useTheme';

const testIds = addPackage({
  CONTAINER: 'container',
  HEADING_CONTAINER: 'heading_container',
  HEADING_ICON: 'heading_icon',
  HEADING_TEXT: 'heading_text',
  DESCRIPTION_TEXT: 'description_text',
});

const Question = createIcon(question, phosphor);

interface InformationSectionProps {
  heading: string;
  description: string;
  /** "dark" on a surface that is navy in both themes. */
  componentTheme?: 'light' | 'dark';
}

/** Why a form asks for something. */
export function InformationSection({
  heading,
  description,
  componentTheme = 'light',
}: InformationSectionProps) {
  // This hook runs outside the provider below, so the styles come from the surrounding theme even
  // for a dark section. They hold only layout and spacing; a colour added to them would not follow
  // componentTheme.
  const styles = useStyles();
  const section = (
    <View testID={testIds.CONTAINER}>
      <View testID={testIds.HEADING_CONTAINER} style={styles.heading}>
        <ZUIIcon source={Question} size={20} color="B03" testID={testIds.HEADING_ICON} />
        <ZUITextView variant="Caption1-Semi" color="B03" testID={testIds.HEADING_TEXT}>
          {heading}
        </ZUITextView>
      </View>
      <ZUITextView variant="Caption1-Reg" color="B03" testID={testIds.DESCRIPTION_TEXT}>
        {description}
      </ZUITextView>
    </View>
  );
  // "light" adds no provider and so forces nothing: in an app that is set to dark, such a section
  // is dark as well.
  return componentTheme === 'dark' ? (
    <ThemeProvider theme={darkTheme}>{section}</ThemeProvider>
  ) : (
    section
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    marginBottom: spacing.s1,
  },
}));
