/** The program's own colours and forms, for pages in the user's browser. */
export const styles = `
:root {
  --canvas: oklch(0.968 0.003 265);
  --surface: oklch(1 0 0);
  --field: oklch(1 0 0);
  --ink: oklch(0.23 0.016 268);
  --muted: oklch(0.5 0.017 268);
  --line: oklch(0.23 0.02 268 / 0.16);
  --primary: oklch(0.25 0.018 268);
  --on-primary: oklch(0.99 0 0);
  --accent: oklch(0.53 0.19 263);
  --accent-soft: oklch(0.53 0.19 263 / 0.095);
  --accent-ink: oklch(0.47 0.18 263);
  --danger-ink: oklch(0.5 0.19 25);
  --danger-soft: oklch(0.56 0.2 25 / 0.1);
}

@media (prefers-color-scheme: dark) {
  :root {
    --canvas: oklch(0.178 0.007 268);
    --surface: oklch(0.208 0.008 268);
    --field: oklch(1 0 0 / 0.055);
    --ink: oklch(0.94 0.005 268);
    --muted: oklch(0.72 0.012 268);
    --line: oklch(1 0 0 / 0.14);
    --primary: oklch(0.94 0.005 268);
    --on-primary: oklch(0.2 0.012 268);
    --accent: oklch(0.57 0.185 263);
    --accent-soft: oklch(0.62 0.18 263 / 0.2);
    --accent-ink: oklch(0.77 0.11 263);
    --danger-ink: oklch(0.76 0.13 25);
    --danger-soft: oklch(0.65 0.19 25 / 0.17);
  }
}

* {
  box-sizing: border-box;
  margin: 0;
  font: inherit;
  color: inherit;
}

body {
  min-height: 100dvh;
  display: grid;
  place-content: center;
  justify-items: center;
  gap: 24px;
  padding: 24px;
  background: var(--canvas);
  color: var(--ink);
  font: 14px/20px 'Inter Variable', system-ui, sans-serif;
  -webkit-font-smoothing: antialiased;
}

main {
  width: min(400px, 100vw - 48px);
  display: grid;
  gap: 8px;
  padding: 32px;
  border-radius: 14px;
  background: var(--surface);
  box-shadow:
    0 0 0 1px var(--line),
    0 12px 32px -8px rgb(0 0 0 / 0.12);
}

main:has(pre) {
  width: min(1000px, 100vw - 48px);
}

pre {
  overflow-x: auto;
  padding: 12px;
  border-radius: 8px;
  background: var(--canvas);
  font: 12px/18px ui-monospace, monospace;
}

h1 {
  font-size: 26px;
  line-height: 32px;
  font-weight: 600;
  letter-spacing: -0.022em;
}

p {
  color: var(--muted);
  text-wrap: pretty;
}

ol {
  display: grid;
  gap: 8px;
  margin-top: 8px;
  padding-left: 20px;
}

hr {
  width: 100%;
  border: 0;
  border-top: 1px solid var(--line);
}

form {
  display: grid;
  gap: 16px;
  margin-top: 16px;
}

nav {
  display: flex;
  gap: 16px;
}

table {
  margin-top: 16px;
  border-collapse: collapse;
  font-variant-numeric: tabular-nums;
}

td {
  padding: 8px 0;
  border-top: 1px solid var(--line);
}

td:nth-last-child(-n + 2) {
  text-align: right;
}

label {
  display: grid;
  gap: 6px;
  font-weight: 500;
}

input {
  height: 36px;
  padding: 0 12px;
  border: 0;
  border-radius: 8px;
  background: var(--field);
  box-shadow: 0 0 0 1px var(--line);
  font-weight: 400;
  outline: 0;
}

input:focus-visible {
  box-shadow:
    0 0 0 1.5px var(--accent),
    0 0 0 4px var(--accent-soft);
}

button,
.button {
  display: grid;
  place-items: center;
  height: 40px;
  margin-top: 8px;
  border: 0;
  border-radius: 8px;
  background: var(--primary);
  color: var(--on-primary);
  font-weight: 500;
  text-decoration: none;
  cursor: pointer;
}

a:not(.button) {
  color: var(--accent-ink);
}

[role='alert'] {
  padding: 8px 12px;
  border-radius: 8px;
  background: var(--danger-soft);
  color: var(--danger-ink);
}

.other {
  margin-top: 16px;
  text-align: center;
}
`;
