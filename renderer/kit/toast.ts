import { type ExternalToast, toast as show } from 'sonner';

const dialogs = '[role="dialog"]:not([data-state="closed"])';

/** A dialog has its buttons at its lower end, and its next step may be taller: messages come at the top meanwhile. */
const keepClear = <Options extends ExternalToast>(options?: Options): Options | undefined =>
  document.querySelector(dialogs) ? ({ position: 'top-center', ...options } as Options) : options;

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
