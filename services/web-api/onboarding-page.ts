/*
 * Shows one form in two modes, sign-up and sign-in, and handles what it sends back. Mode and state
 * come from the address on both GET and POST, since the form has no action of its own and posts to
 * the address it was opened with. Success ends in a page that passes credentials and state to the
 * program by link; failure shows the form again.
 */
import { z } from 'zod';
import type { Credentials } from '#main/data/shared/account.ts';
import type { UserAccounts } from '#services/web-api/user-accounts.ts';
import { html, webPage } from '#services/web-api/web-page.ts';

type Mode = 'sign-up' | 'sign-in';

const address = z.string().trim().pipe(z.email());
/**
 * The minimum of 8 applies to new passwords only. Signing in asks for just one character, so that
 * the accounts decide whether the password is right.
 */
const signUpSchema = z.object({ name: z.string().trim().min(1), email: address, password: z.string().min(8) });
const signInSchema = z.object({ email: address, password: z.string().min(1) });

/**
 * Any mode but an exact 'sign-in', a missing one included, counts as sign-up.
 */
function readParameters(request: Request): { mode: Mode; state: string } {
  const { searchParams } = new URL(request.url);
  return {
    mode: searchParams.get('mode') === 'sign-in' ? 'sign-in' : 'sign-up',
    // The program knows its own sign-in by it.
    state: searchParams.get('state') ?? '',
  };
}

/** Where people sign up and in. The account goes back to the program through a link of its own scheme. */
export function showOnboarding(request: Request): Response {
  return showForm(readParameters(request));
}

export async function submitOnboarding(request: Request, users: UserAccounts): Promise<Response> {
  const parameters = readParameters(request);
  const { mode, state } = parameters;
  const input = Object.fromEntries(await request.formData());
  if (mode === 'sign-in') {
    const { data } = signInSchema.safeParse(input);
    // Malformed input skips the lookup and ends in the same message as a wrong password.
    const credentials = data && (await users.signIn(data));
    if (credentials) return handBack(credentials, state);
    return showForm(parameters, input, 'This e-mail address and password do not belong together.');
  }
  const { data } = signUpSchema.safeParse(input);
  if (!data) return showForm(parameters, input, 'Please enter your name, an e-mail address and at least 8 characters.');
  // A result without credentials is taken to mean that the address is in use.
  const credentials = await users.signUp(data.name, data);
  if (credentials) return handBack(credentials, state);
  return showForm(parameters, input, 'This e-mail address has an account already. Sign in instead.');
}

const texts = {
  'sign-up': { title: 'Create your account', button: 'Create account', question: 'Have an account already?' },
  'sign-in': { title: 'Welcome back', button: 'Sign in', question: 'New to Quillkite?' },
};

/**
 * With no input and no problem this is the first view, with status 200; a problem turns it into a
 * 422. Typed name and address are filled in again, the password is not.
 */
function showForm(
  { mode, state }: ReturnType<typeof readParameters>,
  input: Record<string, unknown> = {},
  problem?: string,
): Response {
  const isNew = mode === 'sign-up';
  const { title, button, question } = texts[mode];
  // The link at the foot leads to the other mode and takes the state along: from sign-up it ends
  // in mode=sign-in. Without the state, the program could not match the answer to its request
  // after a switch.
  const other = isNew ? 'sign-in' : 'sign-up';
  // Missing fields and uploaded files count as empty, as only texts can be put back into an input.
  const valueOf = (field: string) => (typeof input[field] === 'string' ? input[field] : '');
  return webPage({
    title,
    status: problem ? 422 : 200,
    body: html`<h1>${title}</h1>
      <p>${isNew ? 'Your invoices, collected and in order.' : 'Sign in to go on in Quillkite.'}</p>
      <form method="post">
        ${problem && html`<p role="alert">${problem}</p>`}
        ${isNew && html`<label>Name <input name="name" autocomplete="name" required value="${valueOf('name')}" /></label>`}
        <label
          >E-mail <input name="email" type="email" autocomplete="email" required value="${valueOf('email')}"
        /></label>
        <label>
          Password
          <input
            name="password"
            type="password"
            autocomplete="${isNew ? 'new-password' : 'current-password'}"
            minlength="${isNew ? 8 : 1}"
            required
          />
        </label>
        <button>${button}</button>
      </form>
      <p class="other">
        ${question}
        <a href="?source=desktop&state=${encodeURIComponent(state)}&mode=${other}">${texts[other].button}</a>
      </p>`,
  });
}

function handBack(credentials: Credentials, state: string): Response {
  // URLSearchParams escapes the quotes and braces of the JSON and any & in the state, so each
  // stays one parameter.
  const answer = new URLSearchParams({ credentials: JSON.stringify(credentials), state });
  const link = `quillkite://auth?${String(answer)}`;
  // The refresh with delay 0 opens the link at once; the button is there for browsers that don't
  // follow it.
  return webPage({
    title: 'You are signed in',
    head: html`<meta http-equiv="refresh" content="0;url=${link}" />`,
    body: html`<h1>You are signed in</h1>
      <p>Quillkite opens by itself. You can close this page then.</p>
      <a class="button" href="${link}">Open Quillkite</a>`,
  });
}
