import { Fragment } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes, Routes } from '@/constants/routes';
import { useLocale, useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { hasOptedForMyInfoKYC, getUserDetails } from '@/store/user/onboardingSelectors';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { TextView } from '@/ui/text/TextView';
import { PageWrapper } from '@/ui/wrappers/PageWrapper';

import { ReviewBody } from './ReviewBody';
import { getReviewSections } from './reviewSections';

/** The details that the declaration for the US tax authority rests on. */
export function AssessmentUserInfo() {
  const { title } = useTranslations().brand_refresh.assessment_userinfo_screen;
  return (
    <PageWrapper title={title}>
      <AssessmentUserInfoContainer />
    </PageWrapper>
  );
}

function AssessmentUserInfoContainer() {
  const { appCountry, strings } = useLocale();
  const texts = strings.brand_refresh.assessment_userinfo_screen;
  const { navigate } = useAppNavigation();
  const sections = getReviewSections(texts, appCountry, {
    labels: strings.forms.labels,
    fromMyInfo: useAppSelector(hasOptedForMyInfoKYC),
    userDetails: useAppSelector(getUserDetails),
  });
  return (
    <ReviewBody
      note={texts.note_text}
      links={{ link: () => navigate(ActRoutes.HELP) }}
      buttonText={texts.next_cta}
      onPress={() => navigate(Routes.ASSESSMENT_CONTRACT)}
    >
      {sections.map(({ title, data }, place) => (
        <Fragment key={title}>
          {place > 0 && <ZUIDivider />}
          <TextView role="heading" variant="Body-Bolder-Lg" color="materialOnSurface">
            {title}
          </TextView>
          {data.map(({ label, value }, index) => (
            <UserInfoRow
              key={index}
              label={label}
              value={value}
              valueMuted={value === texts.not_applicable_text}
            />
          ))}
        </Fragment>
      ))}
    </ReviewBody>
  );
}

interface UserInfoRowProps {
  label: string;
  value?: string;
  valueMuted: boolean;
}

function UserInfoRow({ label, value, valueMuted }: UserInfoRowProps) {
  return (
    <View accessible>
      <TextView variant="Body-Regular-Sm" color="materialOnSurfaceVariant">
        {label}
      </TextView>
      <TextView
        variant="Body-Regular-Md"
        color={valueMuted ? 'materialOnSurfaceVariant' : 'materialOnSurface'}
      >
        {value || '-'}
      </TextView>
    </View>
  );
}
