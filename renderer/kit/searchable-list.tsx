import { type Dispatch, type ReactNode, type SetStateAction, useId, useMemo } from 'react';
import { Checkbox } from '#renderer/kit/checkbox.tsx';
import { GroupedList, type ListGroup } from '#renderer/kit/grouped-list.tsx';
import { ListGroupHeader } from '#renderer/kit/list-group-header.tsx';
import { SearchField } from '#renderer/kit/search-field.tsx';
import { Spinner } from '#renderer/kit/spinner.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { type ModifierKeys, useKeyboardSelection } from '#renderer/kit/use-keyboard-selection.ts';

export interface RowState<Item> {
  active: boolean;
  selected: boolean;
  /** The same functions for every row and for the life of the list. */
  onClick: (item: Item, event: ModifierKeys) => void;
  onSelectToggle: ((item: Item, event: ModifierKeys) => void) | undefined;
}

interface SearchableListProps<Item> {
  /** Of the list itself, where controls beside the search hand the keyboard on to it. */
  id?: string;
  label: string;
  groups: readonly ListGroup<Item>[];
  getItemKey: (item: Item) => string;
  activeItem: string | undefined;
  onActiveChange: (key: string | undefined) => void;
  selectedItems?: readonly string[];
  /** Without it nothing can be selected. */
  onSelectChange?: Dispatch<SetStateAction<readonly string[]>>;
  /** Whole groups can be selected at their heading. */
  hasGroupSelection?: boolean;
  search?: string;
  /** Without it there is no search bar. */
  onSearchChange?: (search: string) => void;
  /** Controls beside the search. */
  searchElements?: ReactNode;
  searchPlaceholder?: string;
  loadingLabel?: string;
  isLoading?: boolean;
  renderItem: (item: Item, state: RowState<Item>) => ReactNode;
  emptyState: ReactNode;
  disableHotkeys?: boolean;
}

/** Of a `ListItemCell`. */
const rowHeight = 54;

const none: readonly string[] = [];
const selectNothing = () => undefined;

/** A long list that is searched, walked by keyboard and selected from. */
export function SearchableList<Item>(props: SearchableListProps<Item>) {
  const { t } = useI18n();
  const ownId = useId();
  const listId = props.id ?? ownId;
  const { groups, getItemKey, selectedItems = none, onSelectChange, isLoading = false, renderItem } = props;
  const { hasGroupSelection = true } = props;
  const items = useMemo(() => groups.flatMap((group) => group.items), [groups]);
  const selectedKeys = useMemo(() => new Set(selectedItems), [selectedItems]);
  const { onItemClick, onItemSelectToggle, allSelected, selectAll } = useKeyboardSelection({
    items,
    getItemKey,
    activeItemId: props.activeItem,
    setActiveItemId: props.onActiveChange,
    selectedItemIds: selectedItems,
    setSelectedItemIds: onSelectChange ?? selectNothing,
    isLoading,
    disableHotkeys: props.disableHotkeys ?? false,
  });

  const goToList = () => {
    const [first] = items;
    if (first && !items.some((item) => getItemKey(item) === props.activeItem)) props.onActiveChange(getItemKey(first));
    document.getElementById(listId)?.focus();
  };

  return (
    <>
      {props.onSearchChange && (
        <SearchBar
          value={props.search ?? ''}
          onChange={props.onSearchChange}
          placeholder={props.searchPlaceholder ?? t('dialogs.search')}
          onLeave={goToList}
          selectAll={
            onSelectChange && (
              <Checkbox
                aria-label={t('shell.selectAll')}
                checked={allSelected}
                onCheckedChange={() => (allSelected ? onSelectChange(none) : selectAll())}
              />
            )
          }
        >
          {props.searchElements}
        </SearchBar>
      )}
      {items.length > 0 && (
        <GroupedList
          id={listId}
          label={props.label}
          groups={groups}
          getItemKey={getItemKey}
          activeKey={props.activeItem}
          rowHeight={rowHeight}
          renderHeader={(group) => (
            <ListGroupHeader
              {...(onSelectChange &&
                hasGroupSelection && {
                  selected: group.items.every((item) => selectedKeys.has(getItemKey(item))),
                  onSelect: () => onSelectChange((previous) => toggleGroup(previous, group.items.map(getItemKey))),
                })}
            >
              {group.header}
            </ListGroupHeader>
          )}
          renderItem={(item) =>
            renderItem(item, {
              active: getItemKey(item) === props.activeItem,
              selected: selectedKeys.has(getItemKey(item)),
              onClick: onItemClick,
              onSelectToggle: onSelectChange && onItemSelectToggle,
            })
          }
        />
      )}
      {items.length === 0 && isLoading && (
        <p className="flex items-center justify-center gap-2 p-8 text-ui text-muted">
          <Spinner />
          {props.loadingLabel ?? t('dialogs.loading')}
        </p>
      )}
      {items.length === 0 && !isLoading && props.emptyState}
    </>
  );
}

/** Adds the whole group, or takes it out when all of it was selected. */
function toggleGroup(selected: readonly string[], group: readonly string[]): readonly string[] {
  const [before, keys] = [new Set(selected), new Set(group)];
  return keys.isSubsetOf(before) ? selected.filter((key) => !keys.has(key)) : [...before.union(keys)];
}

interface SearchBarProps {
  value: string;
  onChange: (value: string) => void;
  placeholder: string;
  /** The keyboard goes on to what was found. */
  onLeave: () => void;
  selectAll: ReactNode;
  children: ReactNode;
}

function SearchBar({ value, onChange, placeholder, onLeave, selectAll, children }: SearchBarProps) {
  return (
    <div className="flex min-h-11 shrink-0 flex-wrap items-center justify-end gap-x-1.5 border-b border-line py-1.5 pr-2 pl-4">
      {selectAll}
      <SearchField
        value={value}
        onChange={onChange}
        placeholder={placeholder}
        className="min-w-36 flex-1"
        onKeyDown={(event) => {
          if (event.key !== 'ArrowDown' && event.key !== 'Enter') return;
          event.preventDefault();
          onLeave();
        }}
      />
      {children}
    </div>
  );
}
