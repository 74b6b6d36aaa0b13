import type { CustomListScript } from '@/framework/ui/list/CustomListScript';

/** Brings a list up to date and keeps its scroll. Where just one entry has gone, its row slides out. */
export function showRows<Entry>(
  list: CustomListScript<Entry>,
  entries: readonly Entry[],
  keyOf: (entry: Entry) => unknown,
): void {
  const keys = new Set(entries.map(keyOf));
  const shown = [...list.getDataSource()];
  const gone = shown.findIndex(entry => !keys.has(keyOf(entry)));
  if (shown.length !== entries.length + 1 || !list.getItemByIndex(gone)) {
    list.updateView([...entries]);
    return;
  }
  const rows = entries.toSpliced(gone, 0, shown[gone]);
  list.updateView(rows);
  rows.splice(gone, 1);
  list.removeItemByIndex(gone);
}
