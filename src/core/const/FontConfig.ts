/**
 * Font defaults, read-only to the compiler but not frozen at run time.
 */
export const FontConfig = {
  DefaultFont: 'Microsoft YaHei',
  DefaultSize: 20,
} as const;
