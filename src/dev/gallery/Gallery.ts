/** "gallery.json": all that the content build has drawn, by family. */
export interface Gallery {
  pictures: { about: string; paths: string[] }[];
  skeletons: { about: string; skeletons: { path: string; actions: string[] }[] }[];
  maps: number[];
  sounds: string[];
}
