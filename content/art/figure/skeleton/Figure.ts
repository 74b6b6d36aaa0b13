import { type Action, varied } from '../movement/Action';
import { revalue } from '../movement/track';
import { Model, type Plan } from './Model';

/** Something that the game shows from the front and from behind. Nothing is drawn until a view is asked for. */
export class Figure {
  private readonly views = new Map<boolean, Model>();

  constructor(
    private readonly plan: (rear: boolean) => Plan,
    private readonly actions: Record<string, Action>,
    /** Scale of the whole against the units it is drawn in. */
    readonly size = 1,
  ) {}

  /** Its other ways to strike. */
  get manners(): string[] {
    return Object.keys(this.actions).filter(name => name.startsWith('catt_'));
  }

  /** Faces the lower right. */
  get front(): Model {
    return this.view(false);
  }

  /** Faces the upper left. */
  get back(): Model {
    return this.view(true);
  }

  scaled(factor: number): Figure {
    return new Figure(this.plan, this.actions, this.size * factor);
  }

  /** The same figure so far above its origin, whatever its size. */
  raised(height: number): Figure {
    const lifted = (action: Action) => {
      const { root } = action.bones;
      return varied(action, { root: { ...root, y: revalue(root?.y ?? 0, y => y - height / this.size) } });
    };
    const actions = Object.entries(this.actions).map(([name, action]) => [name, lifted(action)]);
    return new Figure(this.plan, Object.fromEntries(actions), this.size);
  }

  private view(rear: boolean): Model {
    const model = this.views.get(rear) ?? new Model({ ...this.plan(rear), rear }, this.actions);
    this.views.set(rear, model);
    return model;
  }
}
