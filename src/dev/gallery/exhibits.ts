/*
 * Turns the gallery's lists into rooms of exhibits, each a caption and a function that builds a
 * node for a square of the given side. Only these descriptions are made up front. Wall calls
 * `make` when an exhibit comes into sight, and again if it returns after its frame was destroyed,
 * so `make` must give a fresh node every time. Skeleton rooms filter by action; the others list no
 * actions and ignore the argument.
 */
import { Box, Button, Image, type Node, Skeleton, sound, timers } from '@/engine';
import type { Gallery } from './Gallery';

/** One thing to look at; it is made when it scrolls into sight. */
export interface Exhibit {
  caption: string;
  make(side: number): Node;
}

export interface Room {
  title: string;
  /** Side of the square that each exhibit gets. */
  side: number;
  /** What the exhibits can be narrowed down to. */
  actions: string[];
  exhibits(action: string): Exhibit[];
}

const PAUSE_BETWEEN_PLAYS = 400;

/**
 * Strips the folders and the extension: `texture/map/7/small.jpg` becomes `small`, which is why
 * maps pass their id as the caption.
 */
const nameOf = (path: string) => path.replace(/^.*\/|\.\w+$/g, '');

export function roomsOf({ skeletons, pictures, maps, sounds }: Gallery): Room[] {
  const plain = (title: string, side: number, exhibits: Exhibit[]) => ({
    title,
    side,
    actions: [],
    exhibits: () => exhibits,
  });
  return [
    ...skeletons.map(figureRoom),
    ...pictures.map(({ about, paths }) =>
      plain(
        about,
        paths.length < 24 ? 300 : 150,
        paths.map(path => picture(path)),
      ),
    ),
    plain(
      'Maps',
      560,
      maps.map(id => picture(`texture/map/${id}/small.jpg`, String(id))),
    ),
    plain('Sounds and tunes', 150, sounds.map(tune)),
  ];
}

function figureRoom({ about, skeletons }: Gallery['skeletons'][number]): Room {
  const plays = skeletons.flatMap(({ path, actions }) => actions.map(action => ({ path, action })));
  return {
    title: about,
    side: 250,
    actions: [...new Set(plays.map(({ action }) => action))],
    // The empty string, which is the value of "every action" in the page's list, lets all plays
    // through.
    exhibits: wanted =>
      plays.filter(({ action }) => !wanted || action === wanted).map(play => figure(play.path, play.action)),
  };
}

function figure(path: string, action: string): Exhibit {
  return {
    caption: `${nameOf(path)} · ${action}`,
    make(side) {
      const skeleton = new Skeleton();
      const play = () => skeleton.play(action, /stand|move/.test(action), true);
      // Effects play around their origin and figures stand on it; those for windows are twice as tall as on the map.
      const isEffect = path.includes('/common/');
      skeleton.position.set(side / 2, side * (isEffect ? 0.5 : 0.85));
      skeleton.scale.set(isEffect || /show|create/.test(path) ? 0.5 : 1);
      // The skeleton owns the timer, so destroying it during the pause also cancels the replay:
      // Node's `destroy` clears the timers of its node.
      skeleton.on('end', () => timers.once(skeleton, PAUSE_BETWEEN_PLAYS, play));
      skeleton.url = path;
      play();
      return skeleton;
    },
  };
}

function picture(path: string, caption = nameOf(path)): Exhibit {
  return {
    caption,
    make(side) {
      const box = new Box();
      const image = box.addChild(new Image());
      image.on('loaded', () => {
        // Shrinks but never enlarges, and keeps 10 units free: in a square of 300, an image of 580
        // by 290 gets scale 0.5 and stands at 5, 77.5.
        const scale = Math.min(1, (side - 10) / Math.max(image.width, image.height));
        image.scale.set(scale);
        image.position.set((side - image.width * scale) / 2, (side - image.height * scale) / 2);
      });
      image.skin = path;
      return box;
    },
  };
}

function tune(path: string): Exhibit {
  return {
    caption: nameOf(path),
    make(side) {
      const button = Object.assign(new Button(), {
        skin: 'atlas/common/btn-gold-s.png',
        caption: 'Play',
        width: 110,
      });
      button.position.set((side - button.width) / 2, side / 2);
      button.onClick(button, () => {
        sound.stopAll();
        sound.play(path);
      });
      return button;
    },
  };
}
