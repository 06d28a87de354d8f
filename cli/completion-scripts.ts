/**
 * The command itself finds the candidates: each line is a value, a tab and what it is. Without any, files are offered.
 * Bash shows no descriptions, so they stand behind the values for as long as there is a choice.
 */
export const completionScripts = {
  bash: `_quillkite() {
  local candidate
  local -a candidates
  mapfile -t candidates < <(quillkite __complete "\${COMP_WORDS[@]:1:COMP_CWORD}" 2>/dev/null)
  COMPREPLY=()
  if [ \${#candidates[@]} -eq 1 ]; then
    COMPREPLY=("\${candidates[0]%%$'\\t'*}")
  else
    for candidate in "\${candidates[@]}"; do COMPREPLY+=("\${candidate/$'\\t'/  }"); done
  fi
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
