/** How a value is laid out; the low three bits of its tag. */
export enum WireType {
  Varint = 0,
  Bits64 = 1,
  Delimited = 2,
  Bits32 = 5,
}

/** What a field holds. */
export enum Kind {
  Int32,
  Uint32,
  Int64,
  Uint64,
  Bool,
  Float,
  Double,
  String,
  Bytes,
  Message,
}

/** The scalar types that a schema file may use. */
export const SCALAR_KINDS: Record<string, Kind | undefined> = {
  int32: Kind.Int32,
  uint32: Kind.Uint32,
  int64: Kind.Int64,
  uint64: Kind.Uint64,
  bool: Kind.Bool,
  float: Kind.Float,
  double: Kind.Double,
  string: Kind.String,
  bytes: Kind.Bytes,
};

export function wireTypeOf(kind: Kind): WireType {
  if (kind === Kind.Float) return WireType.Bits32;
  if (kind === Kind.Double) return WireType.Bits64;
  return kind <= Kind.Bool ? WireType.Varint : WireType.Delimited;
}

export function tagOf(number: number, wireType: WireType): number {
  return number * 8 + wireType;
}

export const TWO_TO_32 = 0x1_0000_0000;

/** Up to here a loop of our own beats the call into the platform's text coder. */
export const SHORT_TEXT = 42;
