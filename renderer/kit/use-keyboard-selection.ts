import { type Dispatch, type SetStateAction, useEffect, useLayoutEffect, useMemo, useRef } from 'react';
import { addRange, type Direction, findNeighbour, moveActive, toggleKey } from '#renderer/kit/keyboard-selection.ts';
import { isOverlayOpen, useHotkey } from '#renderer/kit/use-hotkey.ts';

interface KeyboardSelectionOptions<Item> {
  /** In the order in which they are shown. */
  items: readonly Item[];
  getItemKey: (item: Item) => string;
  activeItemId: string | undefined;
  setActiveItemId: (id: string | undefined) => void;
  selectedItemIds: readonly string[];
  setSelectedItemIds: Dispatch<SetStateAction<readonly string[]>>;
  /** More items are on their way. */
  isLoading: boolean;
  disableHotkeys?: boolean;
}

export type ModifierKeys = Pick<MouseEvent, 'shiftKey' | 'metaKey' | 'ctrlKey'>;

/** Arrows, Space, Escape and "select all" for a list, and what clicks on its rows do. The page keeps the state. */
export function useKeyboardSelection<Item>(options: KeyboardSelectionOptions<Item>) {
  const { items, getItemKey, selectedItemIds, setSelectedItemIds, isLoading, disableHotkeys = false } = options;
  const keys = useMemo(() => items.map(getItemKey), [items, getItemKey]);
  const allSelected = useMemo(() => {
    const selected = new Set(selectedItemIds);
    return keys.length > 0 && keys.every((key) => selected.has(key));
  }, [keys, selectedItemIds]);

  /** The selection that "all" has made. Items on their way then belong to it, until somebody changes it. */
  const everything = useRef<readonly string[]>(undefined);
  const selectAll = () => {
    everything.current = isLoading ? keys : undefined;
    setSelectedItemIds(keys);
  };
  useEffect(() => {
    if (everything.current !== selectedItemIds) return;
    const next = keys.length > selectedItemIds.length ? keys : selectedItemIds;
    everything.current = isLoading ? next : undefined;
    setSelectedItemIds(next);
  }, [keys, isLoading, selectedItemIds, setSelectedItemIds]);

  /** Some pages keep an item open that their list no longer shows. */
  const shownItemId = useMemo(() => keys.find((key) => key === options.activeItemId), [keys, options.activeItemId]);

  // Rows are drawn once and keep these functions, whatever is selected meanwhile.
  const latest = useRef({ ...options, keys });
  /** The list as it last held an active row. */
  const lastActive = useRef({ key: '', keys });
  useLayoutEffect(() => {
    latest.current = { ...options, keys };
    if (shownItemId !== undefined) lastActive.current = { key: shownItemId, keys };
  });
  const actions = useMemo(() => {
    const addUpTo = (key: string) => {
      const { keys: all, activeItemId, setActiveItemId } = latest.current;
      latest.current.setSelectedItemIds((selected) => addRange(all, selected, activeItemId, key));
      setActiveItemId(key);
    };
    const toggle = (key: string) => latest.current.setSelectedItemIds((selected) => toggleKey(selected, key));
    return {
      toggle,
      onItemClick: (item: Item, event: ModifierKeys) => {
        const key = latest.current.getItemKey(item);
        if (event.shiftKey) return addUpTo(key);
        if (event.metaKey || event.ctrlKey) toggle(key);
        else latest.current.setSelectedItemIds([]);
        latest.current.setActiveItemId(key);
      },
      onItemSelectToggle: (item: Item, event: ModifierKeys) => {
        const key = latest.current.getItemKey(item);
        if (event.shiftKey) addUpTo(key);
        else toggle(key);
      },
    };
  }, []);

  const move = (direction: Direction, isExtending: boolean) => {
    const { activeItemId, setActiveItemId } = options;
    const gone = lastActive.current;
    if (shownItemId === undefined && !isExtending && gone.keys.includes(gone.key)) {
      setActiveItemId(findNeighbour(gone.keys, gone.key, keys, direction));
      return;
    }
    const next = moveActive(keys, { activeKey: activeItemId, selectedKeys: selectedItemIds }, direction, isExtending);
    setActiveItemId(next.activeKey);
    if (next.selectedKeys !== selectedItemIds) setSelectedItemIds(next.selectedKeys);
  };
  const whileFree = { enabled: !disableHotkeys, unless: isOverlayOpen };
  useHotkey('arrowdown', () => move('down', false), whileFree);
  useHotkey('arrowup', () => move('up', false), whileFree);
  useHotkey('shift+arrowdown', () => move('down', true), whileFree);
  useHotkey('shift+arrowup', () => move('up', true), whileFree);
  useHotkey(' ', () => shownItemId !== undefined && actions.toggle(shownItemId), whileFree);
  useHotkey('meta+a', selectAll, whileFree);
  useHotkey('ctrl+a', selectAll, whileFree);
  useHotkey('escape', () => options.setSelectedItemIds([]), whileFree);

  return { ...actions, activeItemId: options.activeItemId, selectedItemIds, allSelected, selectAll };
}
