/*
 * Checks the merge order of `handlerParam`: a key of the address survives only where the adapter
 * sets none.
 */
import { expect, test, vi } from 'vitest';
import { page } from '@/framework/adapter/platform/page';
import { DefaultSdk } from './DefaultSdk';

test("the page's address adds login parameters, but can't name the account", () => {
  // `openid` and `channel` clash with the adapter's own fields and lose; `from` has no rival and
  // stays.
  vi.spyOn(page, 'query').mockReturnValue('?openid=other&channel=x&from=share');
  expect(new DefaultSdk().handlerParam('abc')).toEqual({
    openid: 'abc',
    channel: 'quomar',
    ctype: 0,
    from: 'share',
  });
});
