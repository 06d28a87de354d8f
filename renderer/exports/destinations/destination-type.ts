import type { CoMap, Group } from 'jazz-tools';
import type { ReactNode } from 'react';
import type { LabelKey, Translate } from '#i18n/translations.ts';
import type { ExportDestination } from '#main/data/shared/export-destination.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import type { TextFieldState } from '#renderer/exports/destinations/text-field.tsx';

export type DestinationKind = ExportDestination['type'];
type DestinationOf<Kind extends DestinationKind> = Extract<ExportDestination, { type: Kind }>;

/** What a destination has besides what all have. */
type OwnFields<Kind extends DestinationKind> = Partial<
  Omit<DestinationOf<Kind>, keyof CoMap | 'type' | 'enabled' | 'manualOnly' | 'startDate' | 'documentTypes' | 'exports'>
>;

export interface FormIssue {
  /** The value that is wrong. */
  readonly field: string;
  readonly message: string;
}

type TextName<Values> = { [Name in keyof Values]: Values[Name] extends string ? Name : never }[keyof Values];

/** What the form gives to the fields of a destination. */
export interface FieldsProps<Values = object, Kind extends DestinationKind = DestinationKind> {
  readonly values: Values;
  readonly issue: FormIssue | undefined;
  /** The one that is edited. */
  readonly destination: DestinationOf<Kind> | undefined;
  readonly organization: Organization;
  change(this: void, changes: Partial<Values>): void;
  /** For what had to load: `read` gets the values as they are by then, as the user may have gone on. */
  changeLoaded(this: void, read: (values: Values) => Partial<Values>): void;
  /** For the `TextField` that holds the value of this name. */
  text(this: void, name: TextName<Values>): TextFieldState;
}

interface DestinationTest<Values> {
  readonly labelKey: LabelKey;
  /** In place of the label while the test runs. */
  readonly runningKey: LabelKey;
  readonly successKey: LabelKey;
  readonly failureKey: 'export.connectionFailed' | 'export.testFailed';
  run(values: Values, organizationId: string): Promise<TestResult>;
}

export type TestResult = { readonly success: true } | { readonly success: false; readonly error: string };

/**
 * All that tells one kind of destination from the others. `Values` are what its form holds while the user types.
 *
 * Methods in place of function properties let one table hold all kinds.
 */
export interface DestinationType<Kind extends DestinationKind = DestinationKind, Values = object> {
  readonly name: string;
  /** In place of a name that is the same in every language. */
  readonly labelKey?: LabelKey;
  readonly descriptionKey: LabelKey;
  readonly schema: { create(fields: never, owner: Group): ExportDestination };
  /** Its settings mean something on this user's computer only. */
  readonly isPersonal?: boolean;
  Icon(this: void, props: { className?: string }): ReactNode;
  /** Tells destinations of the same kind apart. */
  describe?(this: void, destination: DestinationOf<Kind>, t: Translate): string;
  read(destination: DestinationOf<Kind> | undefined, organization: Organization): Values;
  Fields(this: void, props: FieldsProps<Values, Kind>): ReactNode;
  /** The first thing that is missing or wrong. */
  check(values: Values, t: Translate, destination: DestinationOf<Kind> | undefined): FormIssue | undefined;
  write(values: Values): OwnFields<Kind>;
  /** For values that belong to the whole organization. Gets those that were changed in the form. */
  writeShared?(changes: Partial<Values>, organization: Organization): void;
  readonly test?: DestinationTest<Values>;
}
