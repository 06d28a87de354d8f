import appIconUrl from '#renderer/icon.svg';

const bootKey = 'quillkite-auth-handoff-boot';

/** Marks this window as one that was started by a sign-in on the web site; a reload keeps the mark. */
export const markAuthHandoffBoot = (): void => sessionStorage.setItem(bootKey, '1');
export const isAuthHandoffBoot = (): boolean => sessionStorage.getItem(bootKey) === '1';
export const clearAuthHandoffBoot = (): void => sessionStorage.removeItem(bootKey);

/** Time for the waiting screen to be seen before the workspace takes its place. */
export const authHandoffSignInDelayMs = 650;

/** A drawing without a size of its own, so the small icon serves as the large one too. */
export const largeLogoUrl = appIconUrl;

let isPreloaded = false;

/** Has the logo ready for the first screen after the sign-in. */
export function preloadLargeLogo(): void {
  if (isPreloaded) return;
  isPreloaded = true;
  const image = new Image();
  image.src = largeLogoUrl;
  image.decode().catch(() => undefined);
}
