// A test may look at the folder.
// oxlint-disable-next-line no-restricted-imports
import { readdirSync, readFileSync } from 'node:fs';

/** What customers in Hong Kong read about, and the other names that it must not have. */
const NAMES: [name: string, others: RegExp][] = [
  ['並不保證未來的表現', /不保證(未來|將來|日後)表現/],
  ['工作天', /工作日|營業日/],
  ['愈', /(?<![超優卓])越(?!南)/],
  ['房地產投資信託基金', /房地產信託/],
  ['期滿', /年期屆滿/],
  ['毋須', /毋需|無須|無需(?!要)/],
  ['理財顧問', /(理財|財富|財富管理)專家/],
  ['調倉', /再平衡/],
  ['賬戶', /帳/],
  ['錢罌', /錢罐/],
  ['驗證器應用程式', /驗證應用程式/],
];

const lines = ['src/localisation/tables/zh-hk', 'backend'].flatMap((folder) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test)\.ts$/.test(file))
    .flatMap((file) => readFileSync(`${folder}/${file}`, 'utf8').split('\n')),
);

test.each(NAMES)('Chinese has no other name for %s', (_, others) => {
  expect(lines.filter((line) => others.test(line))).toEqual([]);
});
