import { HashIcon, ListIcon, type LucideIcon, ToggleLeftIcon, TypeIcon } from 'lucide-react';
import type { CustomAttributeDefinition } from '#main/data/shared/organization.ts';

type AttributeType = CustomAttributeDefinition['type'];

export const ATTRIBUTE_TYPE_ICONS: Readonly<Record<AttributeType, LucideIcon>> = {
  string: TypeIcon,
  number: HashIcon,
  boolean: ToggleLeftIcon,
  enum: ListIcon,
};

export const ATTRIBUTE_TYPE_LABEL_KEYS = {
  string: 'dialogs.typeText',
  number: 'dialogs.typeNumber',
  boolean: 'dialogs.yesNo',
  enum: 'dialogs.typeSelection',
} as const satisfies Record<AttributeType, string>;
