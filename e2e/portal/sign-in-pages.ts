import type { PortalRequest, PortalRoute } from '#e2e/portal/start-portal.ts';

const newsletter = `<form action="/received/wrong"><h3>Our newsletter</h3>
  <input type="email" name="email" placeholder="Your email"><button type="submit">Subscribe</button></form>`;
const search = `<form action="/received/wrong"><input type="text" name="query"><button type="submit">Search</button></form>`;

/** Sends what the fields hold when the button is pressed, as pages without a form do. */
const sendByScript = (root: string, next = '') => `<script>
  ${root}.querySelector('.go').onclick = () => {
    const values = {};
    for (const field of ${root}.querySelectorAll('input')) values[field.name] = field.value;
    fetch('/received', { method: 'POST', body: new URLSearchParams(values) });
    ${next}
  };
</script>`;

const pages = {
  'one form': `<form method="post" action="/received">
    <input name="user" type="email"><input name="password" type="password"><button>Sign in</button></form>`,
  'a newsletter form before it': `${newsletter}<form method="post" action="/received">
    <input name="user" type="email"><input name="password" type="password"><button>Sign in</button></form>`,
  'the password on a second page': `${search}<form method="post" action="/second-page">
    <input name="user" type="email"><button>Next</button></form>`,
  'the password shown after the name': `<form method="post" action="/received">
    <input name="user" id="username" type="text"><button type="button" id="next">Continue</button>
    <div hidden><input name="password" type="password"><button>Log in</button></div></form>
    <script>document.querySelector('#next').onclick = (event) => {
      setTimeout(() => { event.target.remove(); document.querySelector('div').hidden = false; }, 400);
    };</script>`,
  'fields inside of shadow roots': `<sign-in></sign-in><script>
    const inside = document.querySelector('sign-in').attachShadow({ mode: 'open' });
    inside.innerHTML = '<main><text-field></text-field><secret-field></secret-field><button class="go" type="submit">Sign in</button></main>';
    const add = (name, field) => inside.querySelector(name).attachShadow({ mode: 'open' }).innerHTML = field;
    add('text-field', '<input name="user" type="email">');
    add('secret-field', '<input name="password" type="password">');
    inside.querySelector('.go').onclick = () => fetch('/received', { method: 'POST', body: new URLSearchParams({
      user: inside.querySelector('text-field').shadowRoot.querySelector('input').value,
      password: inside.querySelector('secret-field').shadowRoot.querySelector('input').value,
    }) });
  </script>`,
  'no form at all': `<main><input name="user" type="text" placeholder="Username"><input name="password" type="password">
    <div role="button" class="go">Enter</div></main>${sendByScript("document.querySelector('main')")}`,
  'no form, but a newsletter form': `${newsletter}<main><input name="user" type="email">
    <input name="password" type="password"><button class="go">Log in</button></main>
    ${sendByScript("document.querySelector('main')")}`,
  'a button that waits for typed text': `<form method="post" action="/received">
    <input name="user" type="email"><input name="password" type="password"><button disabled>Sign in</button></form><script>
    const typed = {};
    document.querySelector('form').addEventListener('input', ({ target, data }) => {
      typed[target.name] = (typed[target.name] ?? '') + data;
      const isComplete = [...document.querySelectorAll('input')].every(({ name, value }) => value && typed[name] === value);
      setTimeout(() => { document.querySelector('button').disabled = !isComplete; }, 300);
    });</script>`,
  'buttons of other services first': `<form method="post" action="/received">
    <button type="submit" class="google" name="service" value="google">Continue with Google</button>
    <button type="submit" class="apple" name="service" value="apple">Continue with Apple</button>
    <input name="user" type="email"><input name="password" type="password">
    <button type="submit" name="service" value="own">Continue</button></form>`,
  'other ways to sign in around the button': `<form method="post" action="/received">
    <button type="button" id="login-sms" title="Login">Login per SMS</button><input name="user" type="email">
    <a href="/received/wrong" role="button">Forgot your login?</a><input name="password" type="password">
    <button type="button" class="btn">Continue with Google</button><button>Absenden</button></form>
    <script>for (const button of document.querySelectorAll('[type=button]')) {
      button.onclick = () => location.assign('/received/wrong');
    }</script>`,
  'other ways that send the form too': `<form method="post" action="/received">
    <input name="user" type="email"><input name="password" type="password">
    <button name="way" value="link">Sign in with a link by e-mail</button><button name="way" value="reset">Reset login</button>
    <button name="way" value="own">Anmelden</button></form>`,
  'a registration beside it': `<div style="display: flex"><form method="post" action="/received"><input name="user" type="email">
    <input name="password" type="password"><a href="/received/wrong">Forgot your password?</a><button>Log in</button></form>
    <form action="/received/wrong"><input name="email" type="email"><input name="password" type="password">
    <input name="repeat" type="password"><button>Register</button></form></div>`,
  'the name filled in already': `<form method="post" action="/received">
    <input name="user" type="email" value="ada@example.com"><input name="password" type="password"><input type="submit"></form>`,
  'another name filled in': `<form method="post" action="/received">
    <input name="user" type="email" value="bob@example.com"><input name="password" type="password"><input type="submit"></form>`,
  'a form without a button': `<div class="login"><form method="post" action="/received">
    <input name="user" type="email"><input name="password" type="password"></form></div>`,
  'fields that only the plugin knows': `${search}<form method="post" action="/received">
    <input name="user" class="first"><input name="password" class="second"><b id="third">→</b></form>
    <script>document.querySelector('#third').onclick = () => document.forms[1].submit();</script>`,
  'fields that only the plugin knows, but not the button': `${search}<form method="post" action="/received">
    <input name="user" class="first"><input name="password" class="second"><button>→</button></form>`,
  'the code on the same page': `<form method="post" action="/received"><input name="user" type="email">
    <input name="password" type="password"><input name="code" inputmode="numeric" placeholder="Code"><button>Sign in</button></form>`,
  'a code that sends itself': `<form method="post" action="/code-page">
    <input name="user" type="email"><input name="password" type="password"><button>Sign in</button></form>`,
};

const nextPages = {
  '/second-page': `<form method="post" action="/received"><input name="password" type="password"><button>Sign in</button></form>`,
  /** Reads what is written to its console, as any page may. */
  '/listening': `<script>
      window.said = '';
      for (const name of ['log', 'info', 'warn', 'error']) {
        console[name] = (...values) => { said += values.map((value) => value?.stack ?? value).join(' '); };
      }
    </script><input type="email"><input type="password"><input inputmode="numeric" id="otp"><select><option>1</select>`,
  '/code-page': `<form action="/received/wrong"><label>Promo code <input name="code"></label><button>Redeem</button></form>
    <form method="post" action="/received">
    <input name="code" autocomplete="one-time-code" maxlength="6"></form>
    <script>document.querySelector('[name=code]').oninput = ({ target }) => {
      if (target.value.length === 6) target.form.submit();
    };</script>`,
};

export type SignInMake = keyof typeof pages;

interface SignInPages {
  /** By path. */
  readonly routes: Record<string, PortalRoute>;
  /** Each make has a site of its own, so that all can be tried at once. */
  findAddress(make: SignInMake, portalUrl: string): string;
  /** All that the pages of a make were sent. */
  received(make: SignInMake): Record<string, string>;
}

/** Sign-in pages of many makes. */
export function createSignInPages(): SignInPages {
  const makes = Object.keys(pages);
  const hostOf = (make: SignInMake) => `sign-in-${makes.indexOf(make)}.localhost`;
  const received: Record<string, Record<string, string>> = {};
  const keep = ({ url: { hostname } }: PortalRequest, values: Iterable<[string, string]>) => {
    received[hostname] = { ...received[hostname], ...Object.fromEntries(values) };
  };
  const show =
    (findPage: (request: PortalRequest) => string): PortalRoute =>
    (request, response) => {
      keep(request, request.form);
      response.setHeader('content-type', 'text/html; charset=utf-8');
      response.end(`<!doctype html><title>Sign in</title>${findPage(request)}`);
    };
  return {
    routes: {
      '/': show(({ url }) => Object.values(pages)[Number(/\d+/.exec(url.hostname)?.[0])] ?? ''),
      ...Object.fromEntries(Object.entries(nextPages).map(([path, page]) => [path, show(() => page)])),
      '/received': show(() => '<h1>Welcome</h1>'),
      '/received/wrong': (request, response) => {
        keep(request, [['wrong', 'form']]);
        response.end();
      },
    },
    findAddress: (make, portalUrl) => portalUrl.replace(/[^/:]+(?=:\d)/, hostOf(make)),
    received: (make) => received[hostOf(make)] ?? {},
  };
}
