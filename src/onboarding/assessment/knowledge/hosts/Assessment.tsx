import { Fragment } from 'react';
import { ScrollView, View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular } from '@/forms-charts/icons/phosphor/caret-right';
import { useTranslations } from '@/localisation/context';
import { Card } from '@/onboarding/assessment/brokerage-review/Card';
import { useAppSelector } from '@/store/hooks';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZelBadge } from '@/ui/surfaces/ZelBadge';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { PageWrapper } from '@/ui/wrappers/PageWrapper';

import { selectAssessments } from './selectAssessments';

const Caret = createIcon(regular, phosphor);

export function Assessment() {
  const { title } = useTranslations().brand_refresh.assessment_screen;
  return (
    <PageWrapper title={title}>
      <AssessmentContainer />
    </PageWrapper>
  );
}

/** Where each check stands; a press takes it anew. */
function AssessmentContainer() {
  const styles = useStyles();
  const texts = useTranslations().brand_refresh.assessment_screen;
  const { navigate } = useAppNavigation();
  const rows = useAppSelector(selectAssessments).map(({ kind, isDone }) => ({
    caption: texts[`${kind}_caption`],
    description: texts[`${kind}_description`],
    tone: isDone ? ('positive' as const) : ('secondary' as const),
    ...(kind === 'w8ben'
      ? {
          status: isDone ? texts.signed_text : texts.due_text,
          open: () => navigate(Routes.ASSESSMENT_USER_INFO),
        }
      : {
          status: isDone ? texts.passed_text : texts.not_passed_text,
          open: () => navigate(Routes.CKA_CAR_REFRESH, { isCka: kind === 'cka' }),
        }),
  }));
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <TextView variant="Body-Regular-Md" color="materialOnSurfaceVariant">
        {rows.length > 0 ? texts.intro_text : texts.nothing_due_text}
      </TextView>
      {rows.length > 0 && (
        <Card>
          {rows.map(({ caption, description, status, tone, open }, index) => (
            <Fragment key={caption}>
              {index > 0 && <ZUIDivider />}
              <AnimatedRipple
                role="button"
                aria-label={`${caption}, ${description}, ${status}`}
                onPress={open}
              >
                <View style={styles.row}>
                  <View style={styles.texts}>
                    <TextView variant="Body-Bolder-Md" color="materialOnSurface">
                      {caption}
                    </TextView>
                    <TextView variant="Body-Regular-Sm" color="materialOnSurfaceVariant">
                      {description}
                    </TextView>
                    <ZelBadge text={status} tone={tone} style={styles.badge} />
                  </View>
                  <ZUIIcon source={Caret} size={16} color="B03" />
                </View>
              </AnimatedRipple>
            </Fragment>
          ))}
        </Card>
      )}
    </ScrollView>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { gap: spacing.s4, padding: spacing.s4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  texts: { flex: 1, gap: spacing.s1 },
  badge: { marginTop: spacing.s1 },
}));
