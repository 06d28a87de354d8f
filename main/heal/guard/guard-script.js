/* oxlint-disable no-underscore-dangle, unicorn/consistent-function-scoping -- pages see none but these names */
// Runs in every document and frame while the agent works in a vendor's page, before the scripts of the page. It keeps
// clicks from buttons that end, delete or buy something, and gives the scripts of the agent requests that only read.
// What gets around it is refused by the network.
(() => {
  /** @typedef {(fetch: unknown, XMLHttpRequest: unknown) => Promise<unknown>} AgentScript */
  const page =
    /**
     * @type {Window & typeof globalThis & {
     *   __qkHealGuard?: true;
     *   __qkHealBlocked: (label: string) => void;
     *   __qkHealReadOnlyFetch: typeof fetch;
     *   __qkHealReadOnlyXHR: typeof XMLHttpRequest;
     *   __qkHealRun: (script: AgentScript) => Promise<unknown>;
     * }}
     */ (window);
  if (page.__qkHealGuard) return true;
  page.__qkHealGuard = true;

  const words =
    'cancel|delete|remove|unsubscribe|deactivate|close account|downgrade|upgrade|buy|purchase|pay|checkout|place order|subscribe|confirm (?:order|purchase|payment)';
  const stems =
    'kündig|lösch|entfern|abbestell|deaktivier|kaufen|bezahl|abonnier|résili|supprim|annul|achet|payer|cancelar|eliminar|borrar|comprar|pagar';
  const blocked = new RegExp(`(?<![\\p{L}\\p{N}_])(?:${words})(?![\\p{L}\\p{N}_])|${stems}`, 'iu');
  const controls = 'button, a, [role="button"], [role="menuitem"], input[type="submit"], input[type="button"]';

  /** @param {HTMLElement & { value?: unknown }} control */
  const labelOf = (control) =>
    [control.innerText, control.value, control.ariaLabel, control.title]
      .filter(Boolean)
      .join(' ')
      .normalize()
      .replaceAll(/\s+/g, ' ')
      .trim()
      .slice(0, 120);
  /** @param {Event & { submitter?: HTMLElement | null }} event */
  const guard = (event) => {
    // Also what lies inside of components.
    const path = event.submitter ? [event.submitter] : event.composedPath();
    const control = path.find((part) => part instanceof HTMLElement && part.matches(controls));
    if (!(control instanceof HTMLElement)) return;
    const label = labelOf(control);
    if (!blocked.test(label)) return;
    event.preventDefault();
    event.stopImmediatePropagation();
    page.__qkHealBlocked(label);
  };
  for (const type of ['pointerdown', 'mousedown', 'click', 'submit']) window.addEventListener(type, guard, true);

  /** @param {string} method @param {unknown} body */
  const isRead = (method, body) =>
    method === 'GET' ||
    method === 'HEAD' ||
    (method === 'POST' && typeof body === 'string' && /"query"\s*:/.test(body) && !/\bmutation\b/.test(body));
  /** @param {string} method @param {unknown} url */
  const refuse = (method, url) => {
    page.__qkHealBlocked(`${method} ${String(url)}`);
    return new Error(`Blocked ${method} ${String(url)}: the agent may only read`);
  };
  page.__qkHealReadOnlyFetch = async (input, init) => {
    const request = input instanceof Request ? input : undefined;
    const method = (init?.method ?? request?.method ?? 'GET').toUpperCase();
    if (!isRead(method, init?.body)) throw refuse(method, request?.url ?? input);
    return fetch(input, init);
  };
  page.__qkHealReadOnlyXHR = class extends XMLHttpRequest {
    __qkMethod = '';
    __qkUrl = '';

    /** @override @param {string} method @param {string | URL} url @param {[boolean?, string?, string?]} rest */
    open(method, url, ...rest) {
      this.__qkMethod = method.toUpperCase();
      this.__qkUrl = String(url);
      const [isAsync = true, user, password] = rest;
      super.open(method, url, isAsync, user, password);
    }

    /** @override @param {Document | XMLHttpRequestBodyInit | null} [body] */
    send(body) {
      if (!isRead(this.__qkMethod, body)) throw refuse(this.__qkMethod, this.__qkUrl);
      super.send(body);
    }
  };
  page.__qkHealRun = (script) => script(page.__qkHealReadOnlyFetch, page.__qkHealReadOnlyXHR);

  const valueProperty = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value');
  // A password that the user has made visible is none by its type.
  /** @param {HTMLInputElement} field */
  const isSecret = ({ type, name, id, autocomplete }) =>
    type === 'password' || /passwor[dt]|one-time-code/i.test([name, id, autocomplete].join(' '));
  /** @param {Document | ShadowRoot} root */
  const emptySecrets = (root) => {
    for (const element of root.querySelectorAll('*')) {
      if (element.shadowRoot) emptySecrets(element.shadowRoot);
      if (!(element instanceof HTMLInputElement && element.value && isSecret(element))) continue;
      element.defaultValue = '';
      valueProperty?.set?.call(element, '');
      // The page may keep a copy, which follows what is typed.
      element.dispatchEvent(new Event('input', { bubbles: true }));
    }
  };
  // What is not there cannot be read, in whatever way.
  emptySecrets(document);
  return true;
})();
