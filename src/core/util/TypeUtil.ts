/** Type tests for the values that tables and messages bring. */
export class TypeUtil {
  static isNullOrUndefined(value: unknown): value is null | undefined {
    return value === null || value === undefined;
  }

  static isUndefined(value: unknown): value is undefined {
    return value === undefined;
  }

  /** An absent value counts as null too. */
  static isNull(value: unknown): value is null | undefined {
    return TypeUtil.isNullOrUndefined(value);
  }

  static isNumber(value: unknown): value is number {
    return typeof value === 'number';
  }

  static isString(value: unknown): value is string {
    return typeof value === 'string';
  }

  static isBoolean(value: unknown): value is boolean {
    return typeof value === 'boolean';
  }

  static isFunction(value: unknown): value is (...args: never[]) => unknown {
    return typeof value === 'function';
  }

  /** Also true for any record with a numeric `length`. */
  static isArray(value: unknown): value is ArrayLike<unknown> {
    return (
      typeof value === 'object' && value !== null && 'length' in value && typeof value.length === 'number'
    );
  }

  static isEmptyOrNullString(value: unknown): value is null | undefined | '' {
    return TypeUtil.isNullOrUndefined(value) || value === '';
  }

  /** The width by which names are limited: an ASCII character counts 1, any other code unit 2. */
  static getStrBytes(text: string): number {
    let bytes = 0;
    for (let index = 0; index < text.length; index++) {
      const code = text.charCodeAt(index);
      bytes += code >= 1 && code <= 127 ? 1 : 2;
    }
    return bytes;
  }
}
