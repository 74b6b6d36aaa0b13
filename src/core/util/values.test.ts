/*
 * Checks the helpers for lists, records, numbers, shapes and text, mostly as a table of calls with
 * their results. Each row wraps its call in a function, so it runs inside its own test, after the
 * language table is set. The rows share `five` and `square`, so a call that changes its input must
 * be given a copy.
 */
import { expect, test, vi } from 'vitest';
import { page } from '@/framework/adapter/platform/page';
import { FormatUtil } from '../text/FormatUtil';
import { LANG, setLangTable } from '../text/LANG';
import { ArrayUtil, SortOrder } from './ArrayUtil';
import { AvatarDirectionUtil } from './AvatarDirectionUtil';
import { DictUtil } from './DictUtil';
import { LongUtil } from './LongUtil';
import { MathUtil } from './MathUtil';
import { NumberUtil } from './NumberUtil';
import { ObjectUtil } from './ObjectUtil';
import { TypeUtil } from './TypeUtil';
import { UrlUtil } from './UrlUtil';

// The only entry: the unit that `num2Str` appends. Any other key yields undefined, which the
// `missing{p0}` row relies on.
setLangTable(key => ({ 'Number.wang': '万' })[key]);

const five = [1, 2, 3, 4, 5];
const square = { x: 0, y: 0, width: 10, height: 10 };

// Helpers passed straight to `map` also receive the index and lose `this`, so they must use
// neither. `toEqual` tells −0 from 0, so −360 must come out as plain 0. The circle's centre (13,
// 14) is 5 from the corner (10, 10): radius 5 touches, 4.9 doesn't.
test.each<[() => unknown, unknown]>([
  [() => ['', 'abc', 'a仙', '😀'].map(TypeUtil.getStrBytes), [0, 3, 3, 4]],
  [() => ArrayUtil.searchValue([null, { id: 7 }], 'id', '7'), { id: 7 }],
  [() => ArrayUtil.containsValue<unknown>([7], '7'), false],
  [() => ArrayUtil.copySome(five, 3, 5), five],
  [() => ArrayUtil.copySome(five, -2, 2), [1, 2]],
  [() => ArrayUtil.mergeAry(null, [1, 2], 3), [1, 2, 3]],
  [() => ArrayUtil.getRandomArr(3, 3)?.sort(), [0, 1, 2]],
  [() => ArrayUtil.getRandomArr(4, 3), null],
  [() => DictUtil.getValueKey({ b: 1, 10: '1', 2: 1 }, 1), '2'],
  [() => ObjectUtil.mergeObject({ a: 1, b: 2 }, { a: undefined, b: null }), { a: 1, b: null }],
  [() => [999_999, 1_000_000].map(value => NumberUtil.num2Str(value)), ['999999', '100万']],
  [() => NumberUtil.num2Str(59_999, true, 10_000), '5万'],
  [() => NumberUtil.toDisplayNumber(199_999_999, 1e8, 1e8, '亿'), '1.99亿'],
  [() => NumberUtil.toDisplayNumber(15_000, 1e4, 1e4, '万'), '1万'],
  [() => [5, -1, 11].map(value => MathUtil.clamp(value, 10, 0)), [5, 0, 10]],
  [() => [-90, 720, -360].map(MathUtil.Cleap0_360), [270, 0, 0]],
  [() => MathUtil.makeFakeRandomArr(1), [30, 407, 5308, 3485, 45322, 64915]],
  [() => [4.9, 5].map(radius => MathUtil.intersectRectCircle(square, 13, 14, radius)), [false, true]],
  [() => [9, 10].map(x => MathUtil.intersectRect(square, { ...square, x })), [true, false]],
  [() => MathUtil.getLineFunc({ x: 1, y: 1 }, { x: 2, y: 3 }, 1)(5), 3],
  [() => LongUtil.getLong64({ high: 1, low: -1 }), 2 ** 33 - 1],
  [() => FormatUtil.replace('{p0}打败{p1}{p1}{p2}', '{p1}', '$&'), '{p1}打败$&$&{p2}'],
  [() => LANG('missing{p0}', 1), 'missing{p0}'],
])('%s', (compute, expected) => expect(compute()).toEqual(expected));

test('removing by a test changes the array itself and keeps both orders', () => {
  const array = [...five];
  expect(ArrayUtil.removeValuesByFun(array, value => value % 2 === 0)).toEqual([2, 4]);
  expect(array).toEqual([1, 3, 5]);
});

test('sorting by several keys leaves equal rows in their order', () => {
  // Each text splits into its characters: "a12" is name a, level "1", id "2". Level falls and id
  // rises, so b leads, then d; a, c and e tie and stay in order.
  const rows = ['a12', 'b21', 'c12', 'd11', 'e12'].map(([name, level, id]) => ({ name, level, id }));
  ArrayUtil.MoreKeysSorter(rows, ['level', 'id'], [SortOrder.LOWER, SortOrder.UPPER]);
  expect(rows.map(row => row.name).join('')).toBe('bdace');
});

// A zero x goes with the positive side while y is zero or more, but with the negative side once y
// is below zero.
test.each([
  [1, 1, 1],
  [0, 1, 1],
  [0, 0, 1],
  [-1, 0, 2],
  [1, -1, 0],
  [0, -1, 3],
  [-1, -1, 3],
])('the vector (%i, %i) has facing %i', (x, y, facing) => {
  expect(AvatarDirectionUtil.getDirection(x, y)).toBe(facing);
});

test('a broken query of the address costs none of its parameters', () => {
  // The later `a` wins and loses its "=3", as only the first two pieces of a split are read. A
  // lone "%" can't be decoded and stays raw.
  vi.spyOn(page, 'query').mockReturnValue('?a=1&a=%E4%BB%99+2=3&bare&bad=%');
  expect(UrlUtil.getURLSearchParam()).toEqual({ a: '仙+2', bare: '', bad: '%' });
});
