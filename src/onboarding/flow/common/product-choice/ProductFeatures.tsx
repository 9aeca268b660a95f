import { ScrollView, View } from 'react-native';

import { type Feature, FeatureList } from '@/onboarding/flow/common/FeatureList';
import { ActionBar } from '@/ui/bars/ActionBar';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { type IconSource, ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface ProductFeaturesProps {
  strings: Feature & { features: readonly Feature[]; select_cta: string };
  productIcon: IconSource;
  featureIcons: readonly IconSource[];
  onSubmit: () => void;
  showBtnLoader?: boolean;
  submitTestID?: string;
}

/** Presents one product before it is chosen. */
export function ProductFeatures({ strings, ...props }: ProductFeaturesProps) {
  const styles = useStyles();
  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.head}>
          <ZUIIcon source={props.productIcon} size={40} color="B01" />
          <ZUITextView role="heading" upperCase variant="Label1-Wide" style={styles.caption}>
            {strings.caption}
          </ZUITextView>
        </View>
        <ZUITextView variant="ML-Wide" color="B03" style={styles.description}>
          {strings.description}
        </ZUITextView>
        <FeatureList features={strings.features} icons={props.featureIcons} />
      </ScrollView>
      <ActionBar>
        <ZUIButton
          uppercase
          textVariant="Label3-Wide"
          showLoader={props.showBtnLoader}
          testID={props.submitTestID}
          containerStyle={styles.button}
          onPress={props.onSubmit}
        >
          {strings.select_cta}
        </ZUIButton>
      </ActionBar>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { padding: spacing.s6 },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  caption: { flex: 1 },
  description: { marginTop: spacing.s4, marginBottom: spacing.s8 },
  button: { flex: 1 },
}));
