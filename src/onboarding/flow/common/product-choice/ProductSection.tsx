import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { BulletList } from '@/ui/text/BulletList';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface ProductSectionProps {
  caption: string;
  features: readonly string[];
  submitCtaText: string;
  onViewMorePress: () => void;
  onSubmit: () => void;
  showLoader?: boolean;
  learnMoreTestID?: string;
  submitTestID?: string;
  testID?: string;
}

/** One product's share of the page of choice. */
export function ProductSection(props: ProductSectionProps) {
  const styles = useStyles();
  const { learn_more_cta } = useTranslations().general;
  return (
    <View testID={props.testID} style={styles.section}>
      <View style={styles.content}>
        <ZUITextView role="heading" variant="SecSectionSubtitle">
          {props.caption}
        </ZUITextView>
        <BulletList lines={props.features} variant="ML-Wide" />
        <ZUITextButton
          upperCase
          textVariant="Label4-Wide"
          aria-label={`${learn_more_cta}: ${props.caption}`}
          testID={props.learnMoreTestID}
          containerStyle={styles.link}
          onPress={props.onViewMorePress}
        >
          {learn_more_cta}
        </ZUITextButton>
      </View>
      <ZUIButton
        uppercase
        textVariant="Label3-Wide"
        showLoader={props.showLoader}
        testID={props.submitTestID}
        onPress={props.onSubmit}
      >
        {props.submitCtaText}
      </ZUIButton>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  section: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: spacing.s4,
    padding: spacing.s6,
    borderBottomWidth: 1,
    borderBottomColor: colors.B05,
  },
  content: { gap: spacing.s3 },
  link: { alignSelf: 'flex-start' },
}));
