export interface PathTreeEntry {
  readonly name: string;
  readonly path: string;
  readonly isFolder: boolean;
  readonly children?: readonly PathTreeEntry[];
}

interface Node {
  readonly isFolder: boolean;
  readonly children: Map<string, Node>;
}

const rankOf = ({ name, isFolder }: PathTreeEntry) => (name.endsWith('.csv') ? 0 : isFolder ? 1 : 2);

/** Lists come first, then folders, then files. Equal paths give one entry. */
export function buildPathTree(paths: readonly string[]): PathTreeEntry[] {
  const root: Node = { isFolder: true, children: new Map() };
  for (const path of paths) {
    const segments = path.split('/').filter(Boolean);
    let parent = root;
    for (const [index, name] of segments.entries()) {
      const node = parent.children.get(name) ?? { isFolder: index < segments.length - 1, children: new Map() };
      parent.children.set(name, node);
      parent = node;
    }
  }
  return listChildren(root, '');
}

const listChildren = ({ children }: Node, folder: string): PathTreeEntry[] =>
  Array.from(children, ([name, node]) => {
    const path = `${folder}${name}`;
    const entry = { name, path, isFolder: node.isFolder };
    return node.children.size > 0 ? { ...entry, children: listChildren(node, `${path}/`) } : entry;
  }).toSorted((a, b) => rankOf(a) - rankOf(b) || a.name.localeCompare(b.name, undefined, { numeric: true }));
