/*
 * Checks both ways of dealing cells, on a city and on another map that share the same points.
 */
import { containersOf } from '@test/support/tables';
import { expect, test } from 'vitest';
import { MainCityMapID, MapCellType, PLAYER_POINT } from '@/core/const/adventure/map';
import { RandomCells } from './RandomCells';

const FIELD = 1;
/**
 * The point with `t` 1 must be passed over: an x of 9 would break the expected rounds.
 */
const grabHero = [{ t: 1, x: 9, y: 0 }, ...[1, 2, 3].map(x => ({ t: PLAYER_POINT, x, y: 0 }))];
const { getMapDefine } = containersOf({
  cfgMap: [
    { id: MainCityMapID, grabHero },
    { id: FIELD, grabHero },
  ],
}).battleContainer;

test("the city deals out all its players' points before one comes again", () => {
  const cells = new RandomCells(getMapDefine(MainCityMapID)!, [[MapCellType.Nomal]]);
  // Sorted, because the order within a round is random; only its contents are fixed.
  const round = () => [cells.next(), cells.next(), cells.next()].map(cell => cell?.x).sort();
  expect([...round(), ...round()]).toEqual([1, 2, 3, 1, 2, 3]);
});

test('another map draws a free cell, or gives up', () => {
  const drawOn = (type: MapCellType) => new RandomCells(getMapDefine(FIELD)!, [[type]]).next();
  expect([drawOn(MapCellType.Alpha), drawOn(MapCellType.Block)]).toEqual([{ x: 0, y: 0 }, undefined]);
});
