/*
 * Builds the slots of a person by drawing each layer's picture and tying it to a bone. bodySlots
 * takes the back-to-front order for the view, leaves out layers of the other posture, finds the
 * bones, draws the pictures and drops the slots that stay empty. The array order is the drawing
 * order, and the result goes to onJoints, which derives the rig from the bones used. A layer needs
 * an entry in LAYERS and a place in ORDER; it needs one in BONES just when no joint has its name.
 */
import { drawn, type Pen } from '../drawing/Pen';
import type { Picture, Slot } from '../skeleton/Model';
import { drawFace, drawHead, MOODS } from './face';
import { drawFall, drawPonytail, drawRibbons } from './hair/fall';
import { drawFringe, drawSkull } from './hair/fringe';
import { drawLock, SIDE_LOCKS } from './hair/lock';
import { TOPS } from './hair/tops';
import { isOnHead, NECK } from './joints';
import type { Look } from './Look';
import { drawBelt, drawTails } from './robe/belt';
import { drawLeg } from './robe/legs';
import { drawLap, drawSeat, drawTrain } from './robe/seated';
import { SKIRTS } from './robe/skirts';
import { ARMS, drawFist, drawUpperArm, SLEEVES } from './robe/sleeves';
import { drawTorso } from './robe/torso';
import { drawCape, drawScarf, drawScarfEnd, MANTLES } from './robe/wraps';

/** The pictures of a person, and the order in which they lie from back to front. */

function crown(pen: Pen, look: Look, rear: boolean): void {
  const { top, fringe, fall } = look.hair;
  // The cap of hair must come between the two calls, so that it covers the roots of a bun and lies
  // under pins and crowns.
  TOPS[top].behind?.(pen, look.hairColour);
  if (rear) drawSkull(pen, look, fringe, ['none', 'short', 'tied'].includes(fall));
  else drawFringe(pen, look.hairColour, fringe);
  TOPS[top].front?.(pen, look);
}

/** A layer that a look doesn't have draws nothing. */
const LAYERS: Record<string, (pen: Pen, look: Look, rear: boolean) => void> = {
  head: drawHead,
  crown,
  // Drawn apart from the crown because the locks swing on joints of their own.
  lockN: (pen, look) => drawLock(pen, look.hairColour, SIDE_LOCKS[look.hair.side].near),
  lockF: (pen, look) => drawLock(pen, look.hairColour, SIDE_LOCKS[look.hair.side].far),
  hair1: (pen, look, rear) => drawFall(pen, look, { half: 'upper', rear }),
  hair2: (pen, look, rear) => drawFall(pen, look, { half: 'lower', rear }),
  // For other tops this yields false and draws nothing, so the slot is dropped later and the
  // ponytail joints stay out of the rig.
  tail1: (pen, { hair, hairColour }, rear) =>
    hair.top === 'tail' && drawPonytail(pen, hairColour, { half: 'upper', rear }),
  tail2: (pen, { hair, hairColour }, rear) =>
    hair.top === 'tail' && drawPonytail(pen, hairColour, { half: 'lower', rear }),
  ribbon: (pen, { ribbon }, rear) => ribbon && drawRibbons(pen, ribbon, rear),

  chest: drawTorso,
  belt: drawBelt,
  tails: drawTails,
  armN: (pen, look) => drawUpperArm(pen, look, ARMS.near),
  armF: (pen, look) => drawUpperArm(pen, look, ARMS.far),
  foreN: (pen, look) => SLEEVES[look.sleeve](pen, look, ARMS.near),
  foreF: (pen, look) => SLEEVES[look.sleeve](pen, look, ARMS.far),
  handN: (pen, look) => drawFist(pen, look, 'near'),
  handF: (pen, look) => drawFist(pen, look, 'far'),

  // Back, far and near panels are separate layers, so the legs can lie between them and each panel
  // can swing by itself.
  skirtB: (pen, look, rear) => SKIRTS[look.skirt].back(pen, look, rear),
  skirtF: (pen, look, rear) => SKIRTS[look.skirt].far(pen, look, rear),
  skirtN: (pen, look, rear) => SKIRTS[look.skirt].near(pen, look, rear),
  legN: (pen, look, rear) => drawLeg(pen, look, { side: 'near', rear, foot: [-13, 0], length: 94 }),
  legF: (pen, look, rear) => drawLeg(pen, look, { side: 'far', rear, foot: [17, -2], length: 94 }),

  // The guard repeats what ORDER says, as the rear order has no train.
  train: (pen, look, rear) => !rear && drawTrain(pen, look),
  lap: (pen, look, rear) => (rear ? drawSeat : drawLap)(pen, look),
  shinN: (pen, look, rear) =>
    !rear && drawLeg(pen, look, { side: 'near', rear, foot: [17, -26], length: 60 }),
  // From behind, the far foot sits 9 higher, at -42 instead of -33.
  shinF: (pen, look, rear) =>
    drawLeg(pen, look, { side: 'far', rear, foot: [39, rear ? -42 : -33], length: 60 }),

  mantle: (pen, look, rear) => look.mantle && MANTLES[look.mantle](pen, look, rear),
  cape1: (pen, look, rear) => look.cape && drawCape(pen, look, { half: 'upper', rear }),
  cape2: (pen, look, rear) => look.cape && drawCape(pen, look, { half: 'lower', rear }),
  scarf: drawScarf,
  scarfN: (pen, look) => drawScarfEnd(pen, look, 'near'),
  scarfF: (pen, look) => drawScarfEnd(pen, look, 'far'),
};

/** The near hand lies over everything, because the weapon that it holds does. */
const ORDER = {
  front: `cape2 cape1 scarf tail2 tail1 hair2 hair1 ribbon armF skirtB train legF legN shinF shinN chest skirtF skirtN lap
    tails belt scarfF handF foreF lockF head face lockN crown armN mantle handN foreN scarfN`,
  rear: `skirtB legF legN shinF scarfF handF armF foreF armN chest skirtF skirtN lap belt tails mantle cape2 cape1 lockF
    crown hair2 hair1 ribbon tail1 tail2 scarf handN foreN scarfN`,
};

/**
 * Both postures share one order, and bodySlots takes out the names of the posture that isn't
 * wanted. A new layer for one posture must be listed here or below, or it shows in both.
 */
const STANDING_ONLY = ['skirtB', 'skirtF', 'skirtN', 'legN', 'legF'];
const SEATED_ONLY = ['train', 'lap', 'shinN', 'shinF'];

/** Layers that have no bone of their own name. */
const BONES: Record<string, string> = {
  face: 'head',
  crown: 'head',
  belt: 'hip',
  lap: 'hip',
  train: 'skirtB',
  mantle: 'chest',
};
/** Wide sleeves lag behind the forearm. */
const LOOSE_SLEEVES: Record<string, string> = { foreN: 'slvN', foreF: 'slvF' };

/** Men have a smaller head on the same body. */
export const headSizeOf = ({ sex }: Look) => (sex === 'm' ? 0.885 : 0.93);

function picturesOf(name: string, look: Look, rear: boolean): Picture[] {
  // The face gets one picture per mood, all in the same slot, so the expression can change without
  // touching the other layers.
  if (name === 'face')
    return MOODS.map(mood => ({ name, mood, pen: drawn(pen => drawFace(pen, look, mood)) }));
  return [{ name, pen: drawn(pen => LAYERS[name](pen, look, rear)) }];
}

export function bodySlots(look: Look, { rear, seated }: { rear: boolean; seated: boolean }): Slot[] {
  const absent = seated ? STANDING_ONLY : SEATED_ONLY;
  // A bracer stays on the forearm bone. Other sleeves move to slvN and slvF, which are children of
  // the forearms, so they follow the arm and add a swing of their own. The hands remain on the
  // forearm either way.
  const bones = look.sleeve === 'bracer' ? BONES : { ...BONES, ...LOOSE_SLEEVES };
  // The lists wrap over lines, so they are split at any run of whitespace. Space at either end of
  // a list would produce an empty name, which has no layer.
  return (rear ? ORDER.rear : ORDER.front)
    .split(/\s+/)
    .filter(name => !absent.includes(name))
    .map(name => {
      const bone = bones[name] ?? name;
      // Must match the size and centre that onJoints uses, or hair and face would come away from
      // their joints. Off the head this is false, and spreading false adds nothing.
      const size = isOnHead(bone) && { scale: headSizeOf(look), about: NECK };
      // The filter below judges a slot by its first picture alone, so a face that is blank in the
      // first mood would vanish in all of them.
      return { name, bone, pictures: picturesOf(name, look, rear).map(picture => ({ ...picture, ...size })) };
    })
    .filter(({ pictures }) => !pictures[0].pen.empty);
}
