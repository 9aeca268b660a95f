import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

import { Announced } from './Announced';

interface ErrorProps {
  onPress: () => void;
  testID?: string;
}

/** Says that the figures couldn't be loaded. */
export function Error({ onPress, testID }: ErrorProps) {
  const { spacing } = useTheme();
  const { error_text, error_cta } = useTranslations().brand_refresh.homepage_screen;
  return (
    <View testID={testID} style={{ alignItems: 'center', marginVertical: spacing.s10 }}>
      <Announced>
        <ZUITextView upperCase variant="Label3-Wide" color="R02">
          {error_text}
        </ZUITextView>
      </Announced>
      <ZUITextButton upperCase textVariant="Label3-Wide" onPress={onPress}>
        {error_cta}
      </ZUITextButton>
    </View>
  );
}
