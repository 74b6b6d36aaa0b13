/** The page "gallery.html": every figure playing every action, and every family of pictures. */
import { type AtlasMap, loader, loadFont, setAtlasMap, stage } from '@/engine';
import { roomsOf } from './exhibits';
import type { Gallery } from './Gallery';
import { Wall } from './Wall';

const BAR_HEIGHT = 54;

/**
 * The last two results are dropped, but nothing below runs until the font is loaded and the stage
 * has started.
 */
const [gallery, atlases] = await Promise.all([
  loader.load<Gallery>('gallery.json'),
  loader.load<AtlasMap>('fileconfig.json'),
  loadFont('Game', 'font/Game.woff2'),
  stage.start(document.querySelector('canvas')!, innerWidth, innerHeight),
]);
setAtlasMap(atlases!);

const rooms = roomsOf(gallery!);
const wall = stage.addChild(Object.assign(new Wall(), { top: BAR_HEIGHT, right: 0, bottom: 0, left: 0 }));
const family = document.querySelector<HTMLSelectElement>('#family')!;
const action = document.querySelector<HTMLSelectElement>('#action')!;

function enterRoom(): void {
  const { actions } = rooms[family.selectedIndex];
  // The first option has an empty value, which `exhibits` takes as no filter. Replacing the list
  // also drops the choice made in the last room.
  action.replaceChildren(new Option('every action', ''), ...actions.map(name => new Option(name)));
  action.hidden = actions.length === 0;
  hangWall();
}

function hangWall(): void {
  const room = rooms[family.selectedIndex];
  wall.show(room.exhibits(action.value), room.side);
  // So that the room stays when a saved recipe reloads the page.
  location.hash = String(family.selectedIndex);
}

family.append(...rooms.map(({ title }) => new Option(title)));
// `#3` picks the fourth room; an empty or non-numeric hash gives the first, and too high a number
// the last.
family.selectedIndex = Math.min(Number(location.hash.slice(1)) || 0, rooms.length - 1);
family.addEventListener('change', enterRoom);
action.addEventListener('change', hangWall);
// Setting `selectedIndex` fires no change event, so the first room is entered by hand.
enterRoom();
