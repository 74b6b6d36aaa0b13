/** Rows of the location table, made from a window's id and the path of its description below "view/". */
import type { LocationDefine } from '@/config/rows/func';
import { LocationGroup, LocationType } from '@/core/const/views';

type Row = LocationDefine['cfgData'];

const rowsOf =
  (type: LocationType, usual?: Row['typeParam']) =>
  (id: number, path: string, more: Partial<Row> = {}): Row => ({
    id,
    name: path.replaceAll('/', '.'),
    type,
    path,
    ...more,
    typeParam: { ...usual, ...more.typeParam },
  });

/** A window over a dimmed screen, closed by its own buttons. */
export const dialog = rowsOf(LocationType.Dialog, { m: 0.6 });

/** A dialog that a tap beside it closes too. */
export const popup = rowsOf(LocationType.Dialog, { m: 0.6, clickBlankClose: true });

/** A small offer that lies over the main screen and blocks nothing, not even while it loads. */
export const prompt = rowsOf(LocationType.View, { ld: 2 });

export const alert = rowsOf(LocationType.Alert, { m: 0.6 });

type RowMaker = ReturnType<typeof rowsOf>;

const inGroup =
  (type: LocationType, group: LocationGroup): RowMaker =>
  (id, path, more) =>
    rowsOf(type)(id, path, { group, ...more });

export const mapScene = inGroup(LocationType.Map, LocationGroup.Map);

/** The screen of a mode of play that takes place on a map. */
export const mapScreen = inGroup(LocationType.MapUI, LocationGroup.MapUI);

/** For `typeParam`: nothing of the main interface shows. */
export const WITHOUT_MAIN_UI = { mainUIShowArea: Array<number>(10).fill(0) };

export const battleScene = inGroup(LocationType.Battle, LocationGroup.Battle);

/** What a feature opens to show a battle; it opens the battle's scene in turn. */
export const battleEntry = inGroup(LocationType.BattleUI, LocationGroup.BattleUI);
