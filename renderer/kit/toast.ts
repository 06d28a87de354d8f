import { type ExternalToast, toast as show } from 'sonner';

/** So much of the window's lower end is taken by messages. */
const messagesHeight = 120;
const dialogs = '[role="dialog"]:not([data-state="closed"])';

/** A dialog that reaches down to where messages appear has its buttons there: they come at the top then. */
function keepClear<Options extends ExternalToast>(options?: Options): Options | undefined {
  const isTaken = [...document.querySelectorAll(dialogs)].some(
    (dialog) => dialog.getBoundingClientRect().bottom > innerHeight - messagesHeight,
  );
  return isTaken ? ({ position: 'top-center', ...options } as Options) : options;
}

type Show = typeof show.success;
const placed =
  (method: Show): Show =>
  (message, options) =>
    method(message, keepClear(options));

/** Tells the user something in passing. */
export const toast = Object.assign(placed(show), {
  success: placed(show.success),
  error: placed(show.error),
  warning: placed(show.warning),
  loading: placed(show.loading),
  promise: show.promise,
  dismiss: show.dismiss,
});
