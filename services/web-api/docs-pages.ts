/*
 * Builds two fixed help pages, one for the terminal command and one for setting up AI agents.
 * Neither reads the request.
 */
import { overview } from '#cli/help.ts';
import { html, webPage } from '#services/web-api/web-page.ts';

/** Explains the command for terminals. */
export function showCliDocs(): Response {
  // The text comes from the command's own help module, so both change together. Trimming takes off
  // blank space at its ends, which a pre element would show.
  return webPage({
    title: 'Quillkite in a terminal',
    body: html`<h1>Quillkite in a terminal</h1>
      <p>Switch on "Enable CLI" in the general settings, and open a new terminal. Quillkite must be running.</p>
      <pre>${overview.trim()}</pre>
      <p>
        Credentials for a run never stand in the command, where others could read them. They come from the environment;
        "quillkite integrations config" names the variables.
      </p>`,
  });
}

/** Explains how local AI agents are set up. */
export function showMcpDocs(): Response {
  // The steps quote labels such as "Enable MCP" and "Connection details" as plain text, so a
  // renamed label has to be changed here by hand.
  return webPage({
    title: 'Quillkite for AI agents',
    body: html`<h1>Quillkite for AI agents</h1>
      <p>
        An agent on your computer can find, read, save and delete documents of one organization, and add, run and
        examine its integrations.
      </p>
      <ol>
        <li>Switch on "Enable MCP" in the general settings of the organization.</li>
        <li>Open "Connection details", choose your agent and copy its text.</li>
        <li>Do with the text what stands above it, and start a new session of the agent.</li>
      </ol>
      <p>
        Other agents need the server's address and the header, which are shown there too. Whoever has the header can do
        all this, so keep it to yourself.
      </p>`,
  });
}
