/** How the schema compiler describes a field: number, name, type, then its rule and its default where there are any. */
export type FieldDescription = [
  number: number,
  name: string,
  /** A wire type ("int32") or the full name of a message ("msgBase.Award"). */
  type: string,
  /** Optional when absent or empty; "map int32" is a map with keys of that type. */
  rule?: 'required' | 'repeated' | '' | `map ${string}`,
  defaultValue?: number | string | boolean,
];

export type MessageDescription = FieldDescription[];

/** Member name to number. */
export type EnumDescription = Record<string, number>;

export interface SchemaDescription {
  /** Module name, then the names of its messages and enumerations. */
  modules: Record<string, Record<string, MessageDescription | EnumDescription>>;
  /** Full names of the messages that the server sends unasked. */
  notices: string[];
}

/** The message that answers a request, when its module has one and it isn't a notice. */
export function replyNameOf(requestName: string): string {
  return `SC${requestName.slice('CS'.length)}`;
}
