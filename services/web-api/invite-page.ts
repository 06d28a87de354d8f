import { html, webPage } from '#services/web-api/web-page.ts';

/** Carries an invite, which stands in the part of the address that the server never sees. */
export function showInvitePage(): Response {
  return webPage({
    title: 'You are invited',
    body: html`<h1>You are invited</h1>
      <p>Somebody shares an organization in Quillkite with you.</p>
      <ol>
        <li>Copy the whole address of this page.</li>
        <li>Open Quillkite and sign in.</li>
        <li>Choose to join an existing organization and paste the address.</li>
      </ol>`,
  });
}
