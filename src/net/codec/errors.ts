/** The input is no message of the expected type. */
export class DecodeError extends Error {
  override readonly name = 'DecodeError';
}

/** A value doesn't fit the field it was given for. */
export class EncodeError extends Error {
  override readonly name = 'EncodeError';
}
