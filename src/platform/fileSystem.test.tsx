import { File, Paths } from 'expo-file-system';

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
