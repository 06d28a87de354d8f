/**
 * The command itself finds the candidates: each line is a value, a tab and what it is. Without any, files are offered.
 * Bash shows no descriptions, so they stand behind the values for as long as there is a choice. It also has to be told to
 * quote them: vendors choose the numbers of their invoices, and "$(…)" would be run.
 */
export const completionScripts = {
  bash: `_quillkite() {
  local candidate value
  local -a candidates
  mapfile -t candidates < <(quillkite __complete "\${COMP_WORDS[@]:1:COMP_CWORD}" 2>/dev/null)
  COMPREPLY=()
  for candidate in "\${candidates[@]}"; do
    printf -v value %q "\${candidate%%$'\\t'*}"
    [ \${#candidates[@]} -eq 1 ] || value+="  \${candidate#*$'\\t'}"
    COMPREPLY+=("$value")
  done
}
complete -o default -o nosort -F _quillkite quillkite
`,
  zsh: `_quillkite() {
  local -a candidates
  candidates=("\${(@f)$(quillkite __complete "\${(@)words[2,CURRENT]}" 2>/dev/null)}")
  candidates=("\${(@)candidates//:/\\\\:}")
  candidates=("\${(@)candidates/$'\\t'/:}")
  [ -n "$candidates" ] && _describe -V quillkite candidates || _files
}
compdef _quillkite quillkite
`,
};
