/*
 * Shows a form for changing the sign-in address or password and handles what it sends back. A
 * submission goes through the schema first and then to the user accounts, as the current pair and
 * the wanted pair. Each refusal leads back to the same form with a message and status 422.
 */
import { z } from 'zod';
import type { UserAccounts } from '#services/web-api/user-accounts.ts';
import { html, webPage } from '#services/web-api/web-page.ts';

/**
 * Trimming comes before the check, so an address pasted with spaces around it passes and goes on
 * without them.
 */
const email = z.string().trim().pipe(z.email());
/**
 * Browsers send an untouched input as an empty text, so the two new fields must accept that beside
 * a valid value.
 */
const changeSchema = z.object({
  email,
  password: z.string().min(1),
  newEmail: z.union([z.literal(''), email]),
  newPassword: z.union([z.literal(''), z.string().min(8)]),
});

/** Where people change how they sign in. Each change asks for the password, so the page keeps no session. */
export function showAccountPage(): Response {
  return showForm();
}

export async function submitAccountPage(request: Request, users: UserAccounts): Promise<Response> {
  const input = Object.fromEntries(await request.formData());
  const { data } = changeSchema.safeParse(input);
  if (!data) return showForm(input, 'Please check the addresses. A new password needs at least 8 characters.');
  // What is left in current is the address and password typed as proof.
  const { newEmail, newPassword, ...current } = data;
  // An empty new field falls back to the current value: whoever changes only the password passes
  // the same address twice.
  const result = await users.changeSignIn(current, {
    email: newEmail || current.email,
    password: newPassword || current.password,
  });
  if (result === 'wrong-password') return showForm(input, 'This e-mail address and password do not belong together.');
  if (result === 'address-taken') return showForm(input, 'The new e-mail address has an account already.');
  return webPage({
    title: 'Your account',
    body: html`<h1>Changes saved</h1>
      <p>From now on you sign in with ${newEmail || current.email}. Quillkite stays signed in.</p>`,
  });
}

function showForm(input: Record<string, unknown> = {}, problem?: string): Response {
  // A field can be missing or hold an uploaded file; both show as empty.
  const valueOf = (field: string) => (typeof input[field] === 'string' ? input[field] : '');
  return webPage({
    title: 'Your account',
    status: problem ? 422 : 200,
    body: html`<h1>Your account</h1>
      <p>Change your e-mail address or your password.</p>
      <form method="post">
        ${problem && html`<p role="alert">${problem}</p>`}
        <label>
          E-mail <input name="email" type="email" autocomplete="username" required value="${valueOf('email')}" />
        </label>
        <label>Password <input name="password" type="password" autocomplete="current-password" required /></label>
        <hr />
        <label>New e-mail <input name="newEmail" type="email" value="${valueOf('newEmail')}" /></label>
        <label>
          New password <input name="newPassword" type="password" autocomplete="new-password" minlength="8" />
        </label>
        <button>Save changes</button>
      </form>`,
  });
}
