/** Where the jewel compose view was opened. */
export enum JewelComposeFrom {
  ForgeCompose = 0,
  PackCompose = 1,
  PetCompose = 2,
}

/** Where the jewel change view was opened. */
export enum JewelOpenFrom {
  ForgeOpen = 1,
  PetOpen = 2,
}
