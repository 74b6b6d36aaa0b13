/** Made by tools/vite/featureCode.ts: for each folder of src/game, what fetches its classes by their keys. */
declare module 'virtual:features' {
  const folders: Record<string, () => Promise<{ default: Record<string, unknown> }>>;
  export default folders;
}
