/** The tabs of the meridian window: veins, mental arts, magic treasure. */
export enum JingmaiTab {
  JingMai = 0,
  XinFa = 1,
  FaBao = 2,
}
