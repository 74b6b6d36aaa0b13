import type { Field, FieldOptions } from '@/engine/host/field';
import type { HostApi } from './HostApi';

/** The runtime wants a limit even where the game has none. */
const ANY_LENGTH = 10_000;

/** Text inputs by the runtime's keyboard, which shows the text in a bar of its own. Answers with what opens one. */
export function keyboardFields(api: HostApi): (options: FieldOptions) => Field {
  let open: FieldOptions | undefined;
  let typed = '';
  const onTyped = ({ value }: { value: string }) => {
    typed = value;
    open?.onChange(value);
  };
  api.onKeyboardInput(onTyped);
  api.onKeyboardConfirm(event => {
    onTyped(event);
    if (!open?.multiline) open?.onEnter();
  });
  api.onKeyboardComplete(() => open?.onBlur());

  return options => {
    open = options;
    typed = options.text;
    api.showKeyboard({
      defaultValue: options.text,
      maxLength: options.maxLength || ANY_LENGTH,
      multiple: options.multiline,
      confirmHold: false,
      confirmType: 'done',
    });
    return {
      setText(value) {
        if (value === typed) return;
        typed = value;
        api.updateKeyboard({ value });
      },
      place() {},
      close() {
        open = undefined;
        api.hideKeyboard({});
      },
    };
  };
}
