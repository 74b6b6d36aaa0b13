/*
 * Supplies the shared pattern window with a wearer that stands for the pets, not the user.
 */
import { PatternWearer, UserOrPet } from '../general/pattern/PatternWearer';
import { PatternWindowBase } from '../general/pattern/PatternWindowBase';

/** The patterns that all pets share. */
export class PetPatternScript extends PatternWindowBase {
  protected wearer(): PatternWearer {
    return new PatternWearer(UserOrPet.Pet);
  }
}
