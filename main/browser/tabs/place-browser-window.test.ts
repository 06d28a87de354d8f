import { expect, it } from 'vitest';
import { placeBrowserWindow } from '#main/browser/tabs/place-browser-window.ts';
import type { Rect } from '#shell/shared/page-api.ts';

const rect = (x: number, y: number, width: number, height: number): Rect => ({ x, y, width, height });
const display = (workArea: Rect, isPrimary = true) => ({ bounds: workArea, workArea, scale: 1, isPrimary });
const wide = display(rect(0, 0, 1920, 1080));
const small = display(rect(0, 0, 1280, 800));
const second = display(rect(1920, 0, 1280, 800), false);

it.each<{ name: string; displays: ReturnType<typeof display>[]; main?: Rect; chosen?: Rect; place: Rect }>([
  {
    name: 'right of the main window',
    displays: [wide],
    main: rect(100, 100, 800, 700),
    place: rect(912, 100, 1000, 700),
  },
  { name: 'left of it', displays: [wide], main: rect(1200, 0, 700, 1080), place: rect(188, 0, 1000, 1080) },
  {
    name: 'on top of one that fills the screen',
    displays: [wide],
    main: wide.workArea,
    place: rect(892, 28, 1000, 1024),
  },
  {
    name: 'not lower than it can be used',
    displays: [small],
    main: rect(300, 200, 900, 300),
    place: rect(172, 228, 1000, 400),
  },
  {
    name: 'on the display of the main window',
    displays: [wide, second],
    main: rect(1900, 0, 400, 800),
    place: rect(2312, 0, 888, 800),
  },
  { name: 'in the middle without a main window', displays: [small], place: rect(140, 0, 1000, 800) },
  {
    name: 'where the user has put it',
    displays: [wide],
    chosen: rect(-50, 300, 600, 500),
    place: rect(-50, 300, 600, 500),
  },
  {
    name: 'not on a display that is gone',
    displays: [small],
    chosen: rect(1900, 0, 600, 500),
    place: rect(140, 0, 1000, 800),
  },
])('opens $name', ({ displays, main, chosen, place }) => {
  expect(placeBrowserWindow(displays, chosen, main)).toEqual(place);
});
