const toJson = (value: unknown) => JSON.stringify(value, null, 2);

/** What each agent needs to be told so that it finds the server. `authorization` is the value of the header. */
export const clientSetups = {
  codex: (url: string, authorization: string) =>
    [
      '[mcp_servers.quillkite]',
      `url = ${JSON.stringify(url)}`,
      `http_headers = { Authorization = ${JSON.stringify(authorization)} }`,
    ].join('\n'),

  claude: (url: string, authorization: string) =>
    `claude mcp add --transport http --scope user quillkite ${url} --header "Authorization: ${authorization}"`,

  cursor: (url: string, authorization: string) =>
    toJson({ mcpServers: { quillkite: { url, headers: { Authorization: authorization } } } }),

  /** The chat reaches servers only through a bridge, which takes the header from its environment. */
  claudeChat: (url: string, authorization: string) =>
    toJson({
      mcpServers: {
        quillkite: {
          command: 'npx',
          args: ['-y', 'mcp-remote', url, '--allow-http', '--header', 'Authorization:${QUILLKITE_AUTH}'],
          env: { QUILLKITE_AUTH: authorization },
        },
      },
    }),
};
