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
