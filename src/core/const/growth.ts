/** The tabs of the forge window. */
export enum ForgeType {
  EquipStre = 0,
  EquipRefin = 1,
  EquipForge = 2,
  EquipWash = 3,
  EquipJewel = 4,
}

/** The fields that hold a seat part's forge levels. */
export enum ForgeDataKey {
  EquipStreng = 'equipStre',
  EquipRefine = 'equipRefine',
  EquipForge = 'equipForge',
}

/** What a red check asks of an equipment part. */
export enum PartCheck {
  /** It is bare, and a spare piece would fit. */
  Bare = 1,
  /** A spare piece is better than the one it holds. */
  Better = 2,
}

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

/** The tabs of the meridian window: veins, mental arts, magic treasure. */
export enum JingmaiTab {
  JingMai = 0,
  XinFa = 1,
  FaBao = 2,
}

/** The grade of a magic-treasure piece, best first. */
export enum GradeType {
  Tian = 1,
  Di = 2,
  Xuan = 3,
  Huang = 4,
}

export enum AttireTab {
  Title = 0,
  Weapon = 1,
  Fashion = 2,
  Suit = 3,
  Resolve = 4,
}
