/** For names that people and portals give: "constructor" is one like any other. */
export const readEntry = <Value>(record: Readonly<Record<string, Value>> | undefined, name: string) =>
  record && Object.hasOwn(record, name) ? record[name] : undefined;
