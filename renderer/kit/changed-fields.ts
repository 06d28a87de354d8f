/** What a form is to store: the rest may have been changed by somebody else since the form was opened. */
export function changedFields<Fields extends object>(opened: Fields, saved: Fields): Partial<Fields> {
  const names = Object.keys(saved) as (keyof Fields)[];
  const changed = names.filter((name) => JSON.stringify(saved[name]) !== JSON.stringify(opened[name]));
  return Object.fromEntries(changed.map((name) => [name, saved[name]])) as Partial<Fields>;
}
