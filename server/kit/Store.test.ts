import { expect, test } from 'vitest';
import { Store } from './Store';

test('a name that would be read back as that of another account is not stored', () => {
  const store = new Store();
  expect(() => store.addSession('token', 'rich\0too', 1)).toThrow();
  expect(store.sessionAccount('token', 0)).toBeUndefined();
});

test('a turn that comes after the close fails by itself', () => {
  const store = new Store();
  store.close();
  expect(store.inTransaction).toBe(false);
  expect(() => store.transaction(() => 1)).toThrow('not open');
});
