import { checkPasswordValidation } from './checkPasswordValidation';

const kept = (password?: string) =>
  Object.entries(checkPasswordValidation(password))
    .filter(([, isKept]) => isKept)
    .map(([rule]) => rule.replace(/^has|Char$/g, ''))
    .join(' ');

test.each([
  ['', ''],
  ['abcdefgh', 'MinLength LowerCase'],
  ['Abcdefg1', 'MinLength UpperCase LowerCase Number'],
  ['Abc_efg1', 'MinLength UpperCase LowerCase Number'],
  ['Abc efg1', 'MinLength UpperCase LowerCase Number Special'],
  ['Ábcdefg1', 'MinLength LowerCase Number Special'],
])('"%s" keeps: %s', (password, rules) => expect(kept(password)).toBe(rules));
