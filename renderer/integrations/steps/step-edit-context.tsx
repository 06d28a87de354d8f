import { createContext, type ReactNode, use, useMemo, useRef } from 'react';
import type { PluginMethod } from '#main/plugin-format/plugin-format.ts';
import type { Variables } from '#main/plugin-format/run-state.ts';
import type { StepDepth } from '#main/plugin-format/step-depth.ts';
import type { Step } from '#main/plugin-format/step-format.ts';
import { replaceStepAtDepth } from '#main/plugin-format/step-path.ts';
import { findErrorTag } from '#renderer/describe-failure.ts';
import type { InstalledPlugin } from '#renderer/integrations/catalogue/installed-plugins.ts';
import { useRefreshLocalPlugins } from '#renderer/integrations/catalogue/plugin-catalogue.ts';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { rpcClient } from '#renderer/rpc.ts';

type StepDebuggerAction = { readonly depth: StepDepth } & (
  | { readonly action: 'runStep'; readonly step: Step; readonly state: Variables }
  | { readonly action: 'runUntilHere'; readonly mode: PluginMethod }
  | { readonly action: 'continue' }
);

/** Gives the value of a step that was run. */
export type RunDebuggerAction = (action: StepDebuggerAction) => Promise<unknown>;

interface StepEditing {
  readonly instanceId: string;
  /** Where the plugin comes from. */
  readonly file: string;
  /** The method that is shown. */
  readonly mode: PluginMethod;
  /** Only the files of a plugin directory can be changed. */
  readonly isEditable: boolean;
  /** Writes the step into its file. False when that failed, which the user then knows. Throws when there is no such place. */
  readonly onEdit: (depth: StepDepth, step: Step) => Promise<boolean>;
  /** Absent unless the developer lets the browser stay open. */
  readonly onDebuggerAction: RunDebuggerAction | undefined;
}

const StepEditContext = createContext<StepEditing | undefined>(undefined);

export function useStepEditing(): StepEditing {
  const editing = use(StepEditContext);
  if (!editing) throw new Error('Steps are shown inside a StepEditProvider');
  return editing;
}

interface StepEditProviderProps extends Pick<StepEditing, 'instanceId' | 'mode' | 'isEditable' | 'onDebuggerAction'> {
  entry: InstalledPlugin;
  children: ReactNode;
}

/** What the cards of a plugin's steps can do. */
export function StepEditProvider({ entry, children, ...rest }: StepEditProviderProps) {
  const { t } = useI18n();
  const { instanceId, mode, isEditable, onDebuggerAction } = rest;
  const refreshLocalPlugins = useRefreshLocalPlugins();
  /** Until its successor is here: a key that is held down must not save the same version twice. */
  const saved = useRef<InstalledPlugin>(undefined);

  const editing = useMemo((): StepEditing => {
    const { id, file, lastUpdated } = entry;
    const onEdit = (depth: StepDepth, step: Step) => {
      if (entry.error !== undefined) throw new Error(entry.error);
      if (saved.current === entry) return Promise.resolve(false);
      const change = replaceStepAtDepth(entry.plugin, mode, depth, step);
      if (!change.ok) throw new Error(change.error);
      saved.current = entry;
      // Whatever became of it, the file may be another now.
      const saving = rpcClient.app.savePlugin({ plugin: change.plugin, lastUpdated }).finally(refreshLocalPlugins);
      toast.promise(saving, {
        id,
        loading: t('integrations.saving'),
        success: { message: `${id}.json saved`, duration: 1500 },
        error: (failure: Error) => ({
          message: t('integrations.saveFailed'),
          description:
            findErrorTag(failure) === 'PluginFileChangedError' ? t('integrations.pluginFileChanged') : failure.message,
        }),
      });
      return saving.then(
        () => true,
        () => {
          saved.current = undefined;
          return false;
        },
      );
    };
    return { instanceId, file, mode, isEditable, onEdit, onDebuggerAction };
  }, [instanceId, entry, mode, isEditable, onDebuggerAction, refreshLocalPlugins, t]);

  return <StepEditContext value={editing}>{children}</StepEditContext>;
}
