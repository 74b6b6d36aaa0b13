/** Made by tools/vite/featureCode.ts: the code of each folder of src/game, which has its classes by their keys. */
declare module 'virtual:features' {
  const folders: Record<string, import('@/engine').LateCode<{ default: Record<string, unknown> }>>;
  export default folders;
}

/** The files of the main package. */
declare module 'virtual:bundleFiles' {
  const files: string[];
  export default files;
}
