const canvas = new OffscreenCanvas(1, 1).getContext('2d', { willReadFrequently: true });

/** The colour that shows where these are painted over each other, the last on top. */
function paint(colors: readonly string[]): number[] {
  if (!canvas) throw new Error('No canvas');
  for (const color of colors) {
    canvas.fillStyle = color;
    canvas.fillRect(0, 0, 1, 1);
  }
  const [red = 0, green = 0, blue = 0] = canvas.getImageData(0, 0, 1, 1).data;
  return [red, green, blue];
}

function luminance(rgb: readonly number[]): number {
  const [red = 0, green = 0, blue = 0] = rgb.map((value) => {
    const part = value / 255;
    return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

/** How well a text stands out from what lies behind it, from 1 to 21. */
export function measureContrast(element: Element, color: string): number {
  const grounds: string[] = [];
  for (let ground: Element | null = element; ground; ground = ground.parentElement) {
    grounds.unshift(getComputedStyle(ground).backgroundColor);
  }
  const [text, ground] = [luminance(paint([...grounds, color])), luminance(paint(grounds))];
  return (Math.max(text, ground) + 0.05) / (Math.min(text, ground) + 0.05);
}
