/*
 * Feeds the list five sample steps that show three of its four statuses; none is blocked.
 * "Personal Details" and "Financial Assessment" unfold, with four and three sub-steps, while the
 * others have a single route, which the list doesn't draw. The second, third and fourth steps are
 * connected, so both lengths of the connecting line can be seen. The statuses are fixed, so
 * pressing a row changes nothing.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';

import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';

import { ProgressListed } from './ProgressListed';

export default { title: 'ProgressListed', component: ProgressListed } satisfies StoryDescription;

/**
 * Shared by the routes below. The list itself reads neither `nav`, `routeName` nor `key`; it works
 * with titles, statuses, `connected` and `routes`. The `as const` on the statuses keeps them
 * literal, since a plain string wouldn't fit the list's status type.
 */
const nav = 'OnboardingContainer';

/** Steps as the onboarding has them, with more than the list shows. */
const data = [
  {
    key: 'getStarted',
    title: 'Registration',
    connected: false,
    status: 'COMPLETED' as const,
    routes: [{ nav, routeName: 'MyInfo', title: 'Registration', status: 'COMPLETED' as const }],
  },
  {
    key: 'personalInformation',
    title: 'Personal Details',
    connected: true,
    status: 'ACTIVE' as const,
    routes: [
      {
        nav,
        routeName: ['PersonalDetails', 'EditPersonalDetail'],
        title: 'Identity & Residential',
        status: 'COMPLETED' as const,
      },
      {
        nav,
        routeName: ['SelectMobileNumber', 'EditMobileNumber', 'VerifyMobileNumber'],
        title: 'Mobile verification',
        status: 'ACTIVE' as const,
      },
      {
        nav,
        routeName: 'PersonalDetailCPF',
        title: 'CPF & Employer',
        status: 'INCOMPLETE' as const,
      },
      {
        nav,
        routeName: 'EmploymentDetails',
        title: 'Employment & Income',
        status: 'INCOMPLETE' as const,
      },
    ],
  },
  {
    key: 'financialAssessment',
    title: 'Financial Assessment',
    connected: true,
    status: 'INCOMPLETE' as const,
    routes: [
      {
        nav,
        routeName: ['InvestmentKnowledge', 'InvestmentKnowledgeAdditionalQuestions'],
        title: 'Investment knowledge',
        status: 'INCOMPLETE' as const,
      },
      {
        nav,
        routeName: 'TaxInformation',
        title: 'Tax information',
        status: 'INCOMPLETE' as const,
      },
      {
        nav,
        routeName: 'RegulatoryInformation',
        title: 'Regulatory information',
        status: 'INCOMPLETE' as const,
      },
    ],
  },
  {
    key: 'contractSigned',
    title: 'Sign Contract',
    connected: true,
    status: 'INCOMPLETE' as const,
    routes: [
      { nav, routeName: 'AcceptContract', title: 'Sign Contract', status: 'INCOMPLETE' as const },
    ],
  },
  {
    key: 'transferFunds',
    title: 'Transfer Funds',
    connected: false,
    status: 'INCOMPLETE' as const,
    routes: [
      {
        nav,
        routeName: ['ChooseMethod', 'AddFundTransaction'],
        title: 'Transfer Funds',
        status: 'INCOMPLETE' as const,
      },
    ],
  },
];

/**
 * `flex-start` keeps the list as wide as its content instead of stretching it across the page.
 */
export const Example: Story<ComponentProps<typeof ProgressListed>> = (args) => (
  <View style={{ alignItems: 'flex-start' }}>
    <ProgressListed {...args} />
  </View>
);
// Both handlers are empty, so the rows can be pressed without leading anywhere.
Example.args = { data, onStepPress: () => {}, onSubStepPress: () => {} };
