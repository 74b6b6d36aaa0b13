/** The four pieces of a magic treasure, by their `stype`. A piece's own `grade` is another thing. */
export enum GradeType {
  Tian = 1,
  Di = 2,
  Xuan = 3,
  Huang = 4,
}
