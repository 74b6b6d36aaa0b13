import type { Node } from '@/engine';

/**
 * What each window is opened with, by its id. A window adds its own line, beside its class:
 *
 *     declare module '@/game/view/ViewArgs' {
 *       interface ViewArgs {
 *         [LocationIds.Mail.MailInfoView]: MailInfoArgs;
 *       }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the windows themselves
export interface ViewArgs {}

/** The arguments of a window; any object where it has declared none, or where the id comes from a table. */
export type ArgsOf<Id extends number> = Id extends keyof ViewArgs ? ViewArgs[Id] : object;

/** What any window's arguments may tell the window system. */
export interface OpeningArgs {
  /** The game opens it by itself while the player does other things, so no loading overlay may swallow his taps. */
  isUnasked?: boolean;
}

/** Runs once the window is shown; never when it is refused. */
export type ShownHandler = (view: Node) => void;

/** What follows the id in a call that opens a window: the arguments may be left out only if it needs none. */
export type Opening<Id extends number> =
  object extends ArgsOf<Id>
    ? [args?: ArgsOf<Id>, shown?: ShownHandler]
    : [args: ArgsOf<Id>, shown?: ShownHandler];

/** Makes the arguments for one look at a window; it may first ask the server for what that takes. */
type MakeArgs<Args> = () => Args | Promise<Args>;

/** The state in which a sample finds the world. Samples that ask for the same share it, and no others. */
export interface SampleState {
  /** The prepared account; "rich" unless given. */
  as?: 'new' | 'lv30' | 'rich';
  /** Lines for the GM console, run once after the login: "level 30". */
  gm?: readonly string[];
}

/** One look at a window: `() => args`, or `{ as: 'new', gm: ['level 30'], args: () => args }`. */
export type Sample<Args = object> =
  | MakeArgs<Args>
  | (SampleState & (object extends Args ? { args?: MakeArgs<Args> } : { args: MakeArgs<Args> }));

/**
 * What a "*.samples.ts" beside a window exports by default, for `&open=` and for the test of all windows: by id,
 * samples named "full", "empty", "long" or as suits. One whose name begins with "refused" is expected not to open.
 */
export type WindowSamples = { [Id in keyof ViewArgs]?: Record<string, Sample<ViewArgs[Id]>> } & Record<
  number,
  Record<string, Sample>
>;
