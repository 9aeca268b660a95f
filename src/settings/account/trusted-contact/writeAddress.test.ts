import { writeAddress } from './writeAddress';

test.each([
  [['8 Lorong Chuan', 'Singapore', '', '556743', 'Singapore'], '8 Lorong Chuan, Singapore 556743'],
  [['1 Pitt St', 'Sydney', 'NSW', '2000', 'Australia'], '1 Pitt St, Sydney, NSW 2000, Australia'],
  [['2 Peak Road', 'Central', 'Hong Kong', '', 'Hong Kong'], '2 Peak Road, Central, Hong Kong'],
])(
  '%j is written as %s',
  ([streetAddress = '', city = '', state = '', postalCode = '', country = ''], line) => {
    expect(writeAddress({ streetAddress, city, state, postalCode, country })).toBe(line);
  },
);
