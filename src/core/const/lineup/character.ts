/** The tabs of the character window. */
export enum CharacterTab {
  Equip = 0,
  Talent = 1,
  Mount = 2,
  Wing = 3,
}
