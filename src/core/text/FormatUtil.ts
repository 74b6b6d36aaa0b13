/** Fills the placeholders "{p0}", "{p1}" ... of a text. */
export class FormatUtil {
  static replace(text: string, ...params: unknown[]): string {
    return FormatUtil.replaces(text, params);
  }

  /** One pass, so that a player's name which looks like a placeholder stays a name. */
  static replaces(text: string, params: readonly unknown[]): string {
    if (params.length === 0) return text;
    return text.replace(/\{p(0|[1-9]\d*)\}/g, (placeholder, index) =>
      Number(index) < params.length ? String(params[index]) : placeholder,
    );
  }
}
