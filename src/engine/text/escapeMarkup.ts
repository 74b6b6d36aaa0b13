/**
 * Makes any text safe to stand in rich text, between tags or within a quoted attribute. Backslashes are among the
 * escaped, or a player could type line breaks.
 */
export function escapeMarkup(text: string | number): string {
  return String(text).replace(/[&<>"'\\]/g, character => ENTITIES[character]);
}

const ENTITIES: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
  '\\': '&#92;',
};
