const stops = new Map<string, number>();

export const noteStop = (instanceId: string): void => void stops.set(instanceId, (stops.get(instanceId) ?? 0) + 1);

/**
 * The result tells whether the integration has been stopped since. The main process knows of no run that a page is still
 * preparing, so whoever does that has to look.
 */
export function watchStops(instanceId: string): () => boolean {
  const before = stops.get(instanceId);
  return () => stops.get(instanceId) !== before;
}
