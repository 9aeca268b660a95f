import { screen } from '@testing-library/react-native';

import { makeStore } from '@/store/makeStore';
import { renderScreen } from '@/testing/renderScreen';

import { KeepWhatYouEarn } from './KeepWhatYouEarnSection';
import { Projection } from './PlovaProjection';

const figures = () => screen.queryAllByText(/%|^Free$|^All of it$|undefined/);

test.each([
  [
    { grossReturn: 3.2, fundFee: 0.15, rebates: 0.1, managementFee: 0, projectedReturn: 3.15 },
    ['3.2%', '0.15%', '0.1%', 'Free', '3.15% p.a.*'],
  ],
  [{ fundFee: 0, rebates: 'All of it', managementFee: 0.25 }, ['0%', 'All of it', '0.25%']],
  [undefined, []],
])('the projection of %j reads %j', (record, values) => {
  renderScreen(makeStore(), () => <Projection projectedYieldOverallData={record} />);
  expect(figures()).toHaveLength(values.length);
  for (const [index, value] of values.entries()) expect(figures()[index]).toHaveTextContent(value);
});

test.each([
  [{ managementFee: 0 }, ['100%', '0%', '0%']],
  [{ managementFee: 0.25 }, ['100%', '0.25%', '0%']],
  [undefined, ['100%', '0%']],
])('the costs of %j read %j', (record, values) => {
  renderScreen(makeStore(), () => <KeepWhatYouEarn projectedYieldOverallData={record} />);
  expect(figures().map(({ props }) => props.children as string)).toEqual(values);
});
