import { File, Paths } from 'expo-file-system';
import { Share } from 'react-native';

import { fileSystem } from './fileSystem';

test('no copy of anybody’s papers outlasts its owner', () => {
  const make = (...path: string[]) => {
    const file = new File(Paths.cache, ...path);
    file.create({ intermediates: true });
    return file;
  };
  const copies = [
    make('documents', 'statement.pdf'),
    make('downloads', 'statement.pdf'),
    // Where the libraries for cameras, pickers and documents leave theirs.
    make('Camera', 'passport.jpg'),
    make('ImagePicker', 'passport.jpg'),
    make('DocumentPicker', 'payslip.pdf'),
    make('9f2c.pdf'),
  ];
  const ofTheApp = make('fonts', 'regular.ttf');
  fileSystem.clear();
  expect(copies.filter(({ exists }) => exists).map(({ uri }) => uri)).toEqual([]);
  expect(ofTheApp.exists).toBe(true);
});

test.each([
  ['SaveToCameraRoll', true],
  ['Mail', false],
])('an iPhone’s picture that went to %s is among the photos: %s', async (activity, isSaved) => {
  const activityType = `com.apple.UIKit.activity.${activity}`;
  jest.spyOn(Share, 'share').mockResolvedValue({ action: Share.sharedAction, activityType });
  expect(await fileSystem.saveToPhotos('file:///qr.png')).toBe(isSaved);
});
