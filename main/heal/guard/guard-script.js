/* oxlint-disable no-underscore-dangle, unicorn/consistent-function-scoping -- pages see none but these names */
// Runs in every document and frame of the agent's browser, before the scripts of the page. It gives the scripts of the
// agent requests that only read, and say why one was refused. What gets around them is refused by the network.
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
  return true;
})();
