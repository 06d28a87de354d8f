/* oxlint-disable no-underscore-dangle, unicorn/consistent-function-scoping -- all but two names stay out of the page */
// Runs in a vendor's sign-in page. Finds the form that looks most like the sign-in, types into it as a person would,
// and submits it. The name of its one function may also be known to plugins.
(() => {
  /** @typedef {'username' | 'password' | 'otp'} FieldKind */
  /** @typedef {FieldKind | 'submit'} Kind */
  /** @typedef {readonly (readonly [pattern: RegExp, points: number])[]} Clues */
  /** @typedef {Document | Element | ShadowRoot} Root */

  const page =
    /** @type {{ _qk_autofillSelectors?: Partial<Record<Kind, string>>, _qk_getLoginTarget?: () => LoginTarget | undefined }} */ (
      globalThis
    );
  if (page._qk_getLoginTarget) return;

  const containers = 'form, div.login, div.signin';
  /** @type {Record<Kind, string>} */
  const candidates = {
    username: `:is(input[type=text], input:not([type])):is([id^=user], [id^=usr], [name^=user i], [id*=username i],
        [id*=accountname i], [title*=username i], [placeholder*=username i], [placeholder*=email i],
        [autocomplete*=user], [name*=email i], [name*=login i], [id*=email i], [id*=login i], [formcontrolname*=user i]),
      input[type=email], input[aria-label*=username i], input[aria-label*=email i], .login input[type=text],
      form[id*=login i] input[type=text], form[name*=login i] input[type=text]`,
    password: `input[type=password], input[name^=pass], input[id^=pwd], input[title*=password i],
      input[placeholder*=password i], input[id*=password i], input[aria-label*=password i]`,
    otp: `[autocomplete=one-time-code], input[id*=mfa i], input[id*=otp i], input[aria-label^=otp i],
      input[aria-label^=mfa i], input[aria-label*=code i], input[placeholder*=code i], input[name^=mfa i],
      input[name=one-time-code], input[name=one-time-password], input[id=one-time-code], input[name*=code i],
      input[id*=factor i], input[name*=factor i], input[id=one-time-password],
      :is([id*=otp i], [id*=mfa i], [name*=otp i], [name*=mfa i]) input[inputmode=numeric]`,
    submit: `input[type=submit], button[type=submit], form button:not([type]), button[id*=login i], button[id*=signin i],
      button[id*=sign-in i], button[title*=login i], button[title*='log in' i], button[title*=signin i],
      button[title*='sign in' i], button[title*='sign-in' i], div[role=button], [data-qk-haslogintext=yes]`,
  };

  /** What the markup of an element tells. @type {Record<Kind, Clues>} */
  const clues = {
    username: [
      [/type="text"/, 2],
      [/type="email"/, 6],
      [/placeholder="[^"]*username/i, 9],
      [/placeholder="[^"]*e-?mail/i, 4],
      [/name="username"/, 10],
      [/id="username"/, 10],
      [/id="usr/, 4],
      [/id="[^"]*username[^"]*"/i, 7],
      [/id="[^"]*login[^"]*"/i, 7],
      [/(name|id)="(username|login)/, 8],
      [/id="user/, 5],
      [/name="user/, 5],
      [/autocomplete="username"/, 6],
      [/autocomplete="[^"]*user/, 1],
      [/autocorrect="off"/, 1],
      [/autocapitalize="off"/, 1],
      [/class="([^"]*\b|)((uname|usr)\b)/, 1],
      [/class="([^"]*\b|)((username|user|email)\b)/, 3],
      [/formcontrolname="[^"]*user/i, 1],
    ],
    password: [
      [/type="password"/, 10],
      [/name="pass/, 8],
      [/id="pwd/, 4],
      [/title="pass/, 6],
      [/id="password"/, 10],
      [/(name|id)="pass/, 7],
      [/placeholder="[^"]*password/i, 9],
    ],
    otp: [
      [/autocomplete="?one-time-code"?/, 10],
      [/id="otp"/, 9],
      [/id="mfa"/, 9],
      [/id="otp/, 7],
      [/id="mfa/, 6],
      [/(name|id)="one-time-(password|code)/, 10],
      [/id="[^"]+otp"/, 5],
      [/id="[^"]+mfa"/, 4],
      [/inputmode="numeric"/, 3],
      [/(aria-label|placeholder)="[^"]*code/i, 4],
    ],
    submit: [
      [/type="submit"/, 5],
      [/(?:name|id|title)=["'][^"']*\b(?:login|log[ _-]in|signin|sign[ _-]in)\b[^"']*["']/i, 10],
      [
        /(?:name|id|title|class)=["'][^"']*\b(?:google|facebook|apple|github|microsoft|linkedin|twitter)\b[^"']*["']/i,
        -5,
      ],
      [/<input.+data-qk-haslogintext="yes"/, 8],
      [/<button.+data-qk-haslogintext="yes"/, 8],
      [/<a .*data-qk-haslogintext="yes"/, 2],
    ],
  };
  const loginText = /\b(?:login|log in|log-in|signin|sign in|sign-in|enter|next|continue)\b/i;
  /** What else a sign-in page offers: to press it may send the person a message, or reset their password. */
  const otherWay =
    /\b(?:google|facebook|apple|github|microsoft|linkedin|twitter|amazon|paypal|sso|sms|qr|passkey|phone|link|e-?mail|reset|forgot\w*|vergessen|zurücksetzen|oublié|olvid\w*|dimenticat\w*|register|registrieren|sign[ -]?up|create|trouble|help|hilfe)\b/i;
  /** Fields for codes with which nobody signs in. */
  const otherCode =
    /(?:promo\w*|post(?:al)?|zip|coupon|voucher|discount|gift|referral|invit\w*|country|area|bar|qr|sort|tax|vat|product|customer)[ _-]?code|code[ _-](?:promo|postal)|(?:gutschein|rabatt|aktions?)code/i;
  const signInCode = /one-time|otp|mfa|2fa|factor|v[eé]rif|authentic|security|bestätig|sign-?in|log-?in/i;
  /** Elements that the plugin names itself have at least this score. */
  const namedScore = 1000;

  /** @param {number} ms */
  const sleep = (ms) => new Promise((resolve) => void setTimeout(resolve, ms));
  const hesitate = () => sleep(3 + Math.floor(Math.random() * 10));

  /** Also looks into open shadow roots. @param {Root} root @param {string} selector */
  const findAll = (root, selector) => {
    /** @type {HTMLElement[]} */
    const found = [];
    const roots = [root];
    for (const part of roots) {
      if (part instanceof HTMLElement && part.matches(selector)) found.push(part);
      for (const element of part.querySelectorAll(selector)) if (element instanceof HTMLElement) found.push(element);
      for (const element of part.querySelectorAll('*')) if (element.shadowRoot) roots.push(element.shadowRoot);
    }
    return found;
  };

  /** @param {HTMLElement | undefined} element */
  const isVisible = (element) => {
    if (!element?.offsetParent || element.hidden) return false;
    const { visibility, opacity } = getComputedStyle(element);
    return visibility !== 'hidden' && opacity !== '0' && element.clientWidth > 0 && element.clientHeight > 0;
  };

  /** @param {HTMLElement} element */
  const isUsable = (element) => {
    const isDisabled = element.ariaDisabled === 'true' || ('disabled' in element && element.disabled === true);
    return isVisible(element) && !isDisabled && getComputedStyle(element).pointerEvents !== 'none';
  };

  /** An element keeps its mark, whatever it says later. */
  const markLoginTexts = () => {
    for (const element of findAll(document, `${candidates.submit}, button, a`)) {
      const text = element instanceof HTMLInputElement ? element.value : element.innerText;
      element.dataset.qkHaslogintext ??= loginText.test(text) ? 'yes' : 'no';
    }
  };

  /** @param {HTMLElement} element */
  const middleOf = (element) => {
    const { left, top, width, height } = element.getBoundingClientRect();
    return { x: left + width / 2, y: top + height / 2 };
  };

  /** The more an element looks like what is sought, the higher. @param {Kind} kind @param {HTMLElement} element @param {HTMLElement[][]} fields */
  const scoreOf = (kind, element, fields) => {
    const known = Number(element.dataset.qkScore ?? 0);
    if (known >= namedScore) return known;
    const markup = element.outerHTML;
    let score = isVisible(element) ? 8 : 0;
    for (const [clue, points] of clues[kind]) if (clue.test(markup)) score += points;
    if (element instanceof HTMLInputElement && element.value) score -= 10;
    if (kind === 'submit') {
      // What the form is sent with says more than any word, in whatever language.
      const [field] = fields.findLast((list) => list.length > 0) ?? [];
      const sends = 'form' in element && 'type' in element && element.type === 'submit' ? element.form : undefined;
      if (sends && field && 'form' in field && field.form === sends) score += 20;
      if (otherWay.test(element instanceof HTMLInputElement ? element.value : element.innerText)) score -= 30;
    }
    // The right button stands near the fields.
    const { x, y } = middleOf(element);
    const distances = fields.map((list) =>
      Math.min(...list.map(middleOf).map((field) => Math.hypot(field.x - x, field.y - y))),
    );
    const nearest = Math.min(...distances);
    if (nearest < 300) score += Math.max(1, 5 - Math.floor(nearest / 100));
    if (fields.length > 1 && distances.every((distance) => distance < 300)) score += 3;
    element.dataset.qkScore = String(score);
    return score;
  };

  /** What a field says of itself. @param {HTMLElement} field */
  const describe = (field) => {
    const labels = field instanceof HTMLInputElement ? [...(field.labels ?? [])] : [];
    return [field.outerHTML, ...labels.map((label) => label.innerText)].join(' ');
  };

  /** Best first. @param {Kind} kind @param {Root} root @param {HTMLElement[][]} fields */
  const findCandidates = (kind, root, fields = []) => {
    const named = page._qk_autofillSelectors?.[kind];
    /** @type {HTMLElement[]} */
    let found;
    try {
      found = findAll(root, named ?? candidates[kind]);
      // A field or button may stand outside of its form.
      if (named && found.length === 0) found = findAll(document, named);
    } catch (error) {
      console.warn(`Invalid additional ${kind} selector:`, named, error);
      return [];
    }
    if (kind !== 'submit') found = found.filter((element) => element instanceof HTMLInputElement);
    if (kind === 'otp' && !named) found = found.filter((element) => !otherCode.test(describe(element)));
    if (named) {
      for (const element of found) element.dataset.qkScore = String(namedScore + (isVisible(element) ? 100 : 0));
    }
    const scored = found.map((element) => ({ element, score: scoreOf(kind, element, fields) }));
    return scored.toSorted((one, other) => other.score - one.score).map(({ element }) => element);
  };

  /** @param {HTMLInputElement} field @param {string} text */
  const typeInto = async (field, text) => {
    const bubbling = { bubbles: true, cancelable: true, composed: true };
    // Libraries put a setter of their own on the field, and take a value that comes through it for their own.
    const write = (/** @type {string} */ value) =>
      Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')?.set?.call(field, value);
    try {
      field.focus();
      await sleep(25);
      if (field.value) {
        write('');
        field.dispatchEvent(new Event('input', bubbling));
        await hesitate();
      }
      let typed = '';
      for (const character of text) {
        if (typed) await hesitate();
        typed += character;
        write(typed);
        field.dispatchEvent(new InputEvent('input', { ...bubbling, inputType: 'insertText', data: character }));
      }
      field.dispatchEvent(new Event('change', bubbling));
      await sleep(3);
    } catch (error) {
      console.warn('Character-by-character typing failed, falling back to direct input:', error);
      write(text);
      field.dispatchEvent(new Event('input', bubbling));
      field.dispatchEvent(new Event('change', bubbling));
    }
    field.blur();
  };

  /** One form in which somebody could sign in. */
  class LoginTarget {
    /** @param {HTMLElement | undefined} form None for the whole document. */
    constructor(form) {
      const root = form ?? document;
      const passwords = findCandidates('password', root);
      const codes = findCandidates('otp', root);
      const isCodeOnly = codes.length > 0 && passwords.length === 0;
      const users = findCandidates('username', root).filter((field) => !isCodeOnly || !codes.includes(field));
      const buttons = findCandidates('submit', root, [users, passwords]);

      this.form = form;
      this.fields = /** @type {Partial<Record<FieldKind, HTMLInputElement>>} */ ({
        username: users[0],
        password: passwords[0],
        otp: codes[0],
      });
      this.submitButton = buttons[0];
      this.baseScore = 0;
      if (buttons.length > 1) this.baseScore -= 2;
      if (users.length > 1) this.baseScore -= 1;
      if (passwords.length > 1) this.baseScore -= 2;
      if (form?.innerText.toLowerCase().includes('newsletter')) this.baseScore -= 10;
    }

    get hasFields() {
      return Object.values(this.fields).some(Boolean);
    }

    /** The plugin names a field that stands in this very form. */
    get isNamed() {
      const { form } = this;
      return Object.entries(this.fields).some(([kind, field]) => {
        const named = page._qk_autofillSelectors?.[/** @type {FieldKind} */ (kind)];
        return field && named && (!form || findAll(form, named).includes(field));
      });
    }

    /** It asks for a password, or for a code that only a sign-in asks for. */
    get isSignIn() {
      const { password, otp } = this.fields;
      if (password && isVisible(password))
        return password.type === 'password' && password.autocomplete !== 'new-password';
      if (!otp || !isVisible(otp)) return false;
      return signInCode.test([describe(otp), this.form?.innerText, location.href].join(' '));
    }

    calculateScore() {
      const { username, password } = this.fields;
      let score = this.baseScore;
      // More than anything else can bring.
      if (this.isNamed) score += 100;
      if (username) score += 10;
      if (password) score += 15;
      if (this.submitButton) score += 10;
      if (isVisible(this.form)) score += 10;
      else if (this.form && password) score += 5;
      return score;
    }

    /** @param {FieldKind} kind */
    isVisible(kind) {
      return isVisible(this.fields[kind]);
    }

    /** A field that holds the text already is left alone. @param {FieldKind} kind @param {string} text */
    async fill(kind, text) {
      const field = this.fields[kind];
      if (field && field.value !== text) await typeInto(field, text);
    }

    async submit() {
      const { username, password } = this.fields;
      const near = [username, password].map((field) => (field ? [field] : []));
      /** @type {HTMLElement | undefined} */
      let button;
      // Many buttons become usable only a moment after the last field was left.
      for (let attempt = 0; attempt <= 20; attempt++) {
        if (attempt > 0) await sleep(100);
        const buttons = findCandidates('submit', this.form ?? document, near);
        if (this.submitButton) buttons.unshift(this.submitButton);
        button = buttons.find(isUsable) ?? buttons.find(isVisible) ?? buttons[0] ?? button;
        if (button && isUsable(button)) break;
      }
      // Fields inside of shadow roots name no form.
      const container = this.form instanceof HTMLFormElement ? this.form : undefined;
      const form = Object.values(this.fields).find((field) => field?.form)?.form ?? container;
      if (button && isUsable(button)) {
        const click = { bubbles: true, cancelable: true, view: window };
        button.dispatchEvent(new MouseEvent('mousedown', click));
        button.click();
        button.dispatchEvent(new MouseEvent('mouseup', click));
      } else if (form) form.requestSubmit();
      else if (button) button.click();
      else throw new Error('Invalid form: Not form element and no valid submit button');
    }
  }

  page._qk_getLoginTarget = () => {
    markLoginTexts();
    // The document comes last, for fields that stand in no form beside a form for something else.
    const targets = [...findAll(document, containers), undefined].map((form) => new LoginTarget(form));
    /** @type {LoginTarget | undefined} */
    let best;
    for (const target of targets.filter(({ hasFields }) => hasFields)) {
      if (!best || target.calculateScore() > best.calculateScore()) best = target;
    }
    return best;
  };
})();
