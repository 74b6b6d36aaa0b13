/**
 * Gradients, clips and patterns are defined once, named after their content, and gathered by each
 * picture that uses them. So shapes can ask for them anywhere without knowing their picture.
 */
const definitions = new Map<string, string>();

function nameOf(content: string): string {
  let hash = 5381;
  for (let i = 0; i < content.length; i++) hash = (Math.imul(hash, 33) ^ content.charCodeAt(i)) >>> 0;
  return `${hash.toString(36)}-${content.length.toString(36)}`;
}

/** Defines something under an id of its own and answers the id. */
export function define(make: (id: string) => string): string {
  const id = `d${nameOf(make(''))}`;
  if (!definitions.has(id)) definitions.set(id, make(id));
  return id;
}

/** What a drawing uses, and what that uses in turn. */
export function definitionsOf(body: string): string {
  const found = new Map<string, string>();
  const visit = (markup: string) => {
    for (const [, id] of markup.matchAll(/(?:url\(|href=")#([\w-]+)/g)) {
      const definition = definitions.get(id!);
      if (definition === undefined || found.has(id!)) continue;
      found.set(id!, definition);
      visit(definition);
    }
  };
  visit(body);
  return [...found.values()].join('');
}
