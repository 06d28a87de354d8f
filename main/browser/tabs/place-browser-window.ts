import type { Rect } from '#shell/shared/page-api.ts';
import type { Display } from '#shell/shell.ts';

const size = { width: 1000, minWidth: 640 };
/** Without a main window beside it. */
const centredHeight = 800;
const gap = 12;
/** By so much the browser leaves the main window in sight when it has to cover it. */
const overlayInset = 28;
const minOverlayHeight = 400;

const clamp = (value: number, low: number, high: number) => Math.min(Math.max(value, low), Math.max(low, high));

/** Right of the main window, else left of it, else on top of it. */
function placeBesideMainWindow(main: Rect, area: Rect): Rect {
  const height = Math.min(main.height, area.height);
  const y = clamp(main.y, area.y, area.y + area.height - height);
  const right = area.x + area.width - (main.x + main.width) - gap;
  if (right >= size.minWidth) return { x: main.x + main.width + gap, y, width: Math.min(size.width, right), height };
  const left = main.x - area.x - gap;
  if (left >= size.minWidth) {
    const width = Math.min(size.width, left);
    return { x: main.x - gap - width, y, width, height };
  }
  const width = Math.min(size.width, area.width - 2 * overlayInset);
  const wanted = Math.max(Math.min(main.height, area.height) - 2 * overlayInset, minOverlayHeight);
  return {
    x: clamp(main.x + main.width - width - overlayInset, area.x, area.x + area.width - width),
    y: clamp(main.y + overlayInset, area.y, area.y + area.height - wanted),
    width,
    height: Math.min(wanted, area.height),
  };
}

const overlap = (one: Rect, other: Rect) => ({
  width: Math.min(one.x + one.width, other.x + other.width) - Math.max(one.x, other.x),
  height: Math.min(one.y + one.height, other.y + other.height) - Math.max(one.y, other.y),
});
export const sharedArea = (one: Rect, other: Rect) => {
  const { width, height } = overlap(one, other);
  return Math.max(0, width) * Math.max(0, height);
};

/** So much of the window's upper edge must be in reach of the mouse. */
const grip = { width: 100, height: 30 };

function isInReach(bounds: Rect, displays: readonly Display[]): boolean {
  return displays.some(({ workArea }) => {
    const { width, height } = overlap({ ...bounds, height: grip.height }, workArea);
    return width >= grip.width && height >= grip.height;
  });
}

/** Where the browser's window opens: where the user has put it, else beside the main window if that can be seen. */
export function placeBrowserWindow(displays: readonly Display[], chosen?: Rect, main?: Rect): Partial<Rect> {
  if (chosen && isInReach(chosen, displays)) return chosen;
  const primary = displays.find(({ isPrimary }) => isPrimary) ?? displays[0];
  if (!primary) return {};
  if (main) {
    const [nearest = primary] = displays.toSorted(
      (one, other) => sharedArea(other.workArea, main) - sharedArea(one.workArea, main),
    );
    return placeBesideMainWindow(main, nearest.workArea);
  }
  const { workArea } = primary;
  const width = Math.min(size.width, workArea.width);
  const height = Math.min(centredHeight, workArea.height);
  return {
    x: Math.round(workArea.x + (workArea.width - width) / 2),
    y: Math.round(workArea.y + (workArea.height - height) / 2),
    width,
    height,
  };
}
