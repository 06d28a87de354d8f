import { hearPages } from '#main/heal/guard/hear-pages.ts';
import type { DevToolsSession } from '#shell/protocol.ts';

const words =
  'cancel|delete|remove|unsubscribe|deactivate|close account|downgrade|upgrade|buy|purchase|pay|checkout|place order|subscribe|confirm (?:order|purchase|payment)';
const stems =
  'kündig|lösch|entfern|abbestell|deaktivier|kaufen|bezahl|abonnier|résili|supprim|annul|achet|payer|cancelar|eliminar|borrar|comprar|pagar';

/** What controls are called that end, delete or buy something. */
export const harmfulLabel = new RegExp(`(?<![\\p{L}\\p{N}_])(?:${words})(?![\\p{L}\\p{N}_])|${stems}`, 'iu');

let guards = 0;
const binding = '__qkHealPressed';

interface PressGuardOptions {
  /** Also what looks like the press of a person, as all does that comes from outside of the page. */
  readonly includePeople?: boolean;
  /** Of controls that may be pressed all the same. */
  readonly knownLabels?: readonly string[] | undefined;
}

const writeScript = ({ includePeople = false, knownLabels = [] }: PressGuardOptions) => `(() => {
  const harmful = new RegExp(${JSON.stringify(harmfulLabel.source)}, 'iu');
  // A single word such as "Cancel" means something else on each page.
  const known = ${JSON.stringify(knownLabels.map((label) => label.trim().toLowerCase()).filter((label) => /\s/.test(label)))};
  const isKnown = (label) => known.some((name) => !label.toLowerCase().replaceAll(name, '').trim());
  const controls = 'button, a, [role="button"], [role="menuitem"], input[type="submit"], input[type="button"]';
  const labelOf = (control) =>
    [control.innerText, control.value, control.ariaLabel, control.title]
      .filter(Boolean)
      .join(' ')
      .normalize()
      .replaceAll(/\\s+/g, ' ')
      .trim()
      .slice(0, 120);
  // Anything can be made to listen to clicks. Rows and whole pages are no controls, whatever they tell of.
  const isLikeControl = (part, index) => index === 0 && part.textContent.trim().length < 40 && !part.querySelector(controls);
  // The page may be so new that nobody hears it yet.
  const tell = (label) => (globalThis.${binding} ? ${binding}(label) : setTimeout(tell, 10, label));
  globalThis.presses = { includePeople: ${includePeople}, isWatched: true };
  let isByPerson = false;
  /** The control of a press whose beginning was held back: nothing of the rest may come through, whatever ends meanwhile. */
  let held;
  const guard = (event) => {
    // The browser calls every "submit" its own; what comes right after a person's click is theirs.
    if (event.type !== 'submit') {
      isByPerson = event.isTrusted;
      setTimeout(() => (isByPerson = false));
    }
    if (event.type === 'pointerdown') held = undefined;
    const isFree = !presses.isWatched || (isByPerson && !presses.includePeople);
    if (isFree && !held) return;
    // Also what lies inside of components.
    const path = (event.submitter ? [event.submitter] : event.composedPath()).filter((part) => part instanceof HTMLElement);
    const control = path.find((part) => part.matches(controls)) ?? path.find(isLikeControl);
    if (!control || (isFree && control !== held)) return;
    const label = labelOf(control);
    if (!harmful.test(label) || isKnown(label)) return;
    held = control;
    event.preventDefault();
    event.stopImmediatePropagation();
    tell(label);
  };
  for (const type of ['pointerdown', 'mousedown', 'click', 'submit']) addEventListener(type, guard, { capture: true });
})()`;

/**
 * Keeps scripts from pressing what ends, deletes or buys something, in a page and all pages that follow it, and tells
 * what they wanted to press.
 */
export class PressGuard {
  private readonly sessions = new Set<DevToolsSession>();
  private readonly tell: (label: string) => void;
  private readonly script: string;
  /** Scripts of the page neither see what runs in this world nor change what it finds, and no other guard does. */
  private readonly worldName = `quillkite-presses-${++guards}`;

  constructor(tell: (label: string) => void, options: PressGuardOptions) {
    this.tell = tell;
    this.script = writeScript(options);
  }

  /** For the session of a page or a frame, which may still wait at its start. */
  async follow(session: DevToolsSession): Promise<void> {
    const { worldName } = this;
    this.sessions.add(session);
    session.once('detached', () => this.sessions.delete(session));
    await Promise.all([
      session.send('Page.enable'),
      session.send('Page.addScriptToEvaluateOnNewDocument', { source: this.script, worldName, runImmediately: true }),
      // Of the page that is there already, only a world that exists by now gets the function.
      hearPages(session, binding, this.tell, worldName),
    ]);
  }

  /** Also for the frames that the page will have. */
  async followAll(session: DevToolsSession): Promise<void> {
    session.on('Target.attachedToTarget', ({ sessionId }) => {
      const child = session.sibling(sessionId);
      // Workers know no pages.
      this.followAll(child).catch(() => undefined);
      child.tell('Runtime.runIfWaitingForDebugger');
    });
    await Promise.all([
      this.follow(session),
      session.send('Target.setAutoAttach', { autoAttach: true, waitForDebuggerOnStart: true, flatten: true }),
    ]);
  }

  /** In the pages that are there now. */
  async includePeople(isIncluded: boolean): Promise<void> {
    await this.runEverywhere(`presses.includePeople = ${isIncluded}`);
  }

  /** Whatever is pressed in these pages is pressed from then on. */
  async end(): Promise<void> {
    await this.runEverywhere('presses.isWatched = false');
  }

  private async runEverywhere(source: string): Promise<void> {
    const run = async (session: DevToolsSession) => {
      const script = { source, worldName: this.worldName, runImmediately: true };
      const { identifier } = await session.send('Page.addScriptToEvaluateOnNewDocument', script);
      await session.send('Page.removeScriptToEvaluateOnNewDocument', { identifier });
    };
    await Promise.allSettled([...this.sessions].map(run));
  }
}
