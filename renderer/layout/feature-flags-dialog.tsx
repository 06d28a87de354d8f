import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { type FeatureFlag, featureFlagDefinitions, featureFlags } from '#main/settings/shared/feature-flags.ts';
import { Button } from '#renderer/kit/button.tsx';
import { Dialog, DialogContent, DialogFooter, DialogHeader, DialogTitle } from '#renderer/kit/dialog.tsx';
import { Select, SelectContent, SelectItem, SelectTrigger, SelectValue } from '#renderer/kit/select.tsx';
import { SettingRow } from '#renderer/kit/setting-row.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { useRpcSubscription } from '#renderer/rpc-subscription.ts';
import { rpcClient, rpcQueryUtils } from '#renderer/rpc.ts';

/** Developers switch parts of the program on and off here. In English, like the menu item that opens it. */
export function FeatureFlagsDialog() {
  const [isOpen, setOpen] = useState(false);
  useEffect(() => window.api.onOpenFeatureFlags(() => setOpen(true)), []);
  return (
    <Dialog open={isOpen} onOpenChange={setOpen}>
      <DialogContent aria-describedby={undefined}>
        <DialogHeader>
          <DialogTitle>Feature Flags</DialogTitle>
        </DialogHeader>
        <FlagOverrides />
      </DialogContent>
    </Dialog>
  );
}

type FlagValue = Parameters<typeof rpcClient.flags.set>[0]['value'];

const store = (change: Promise<unknown>) => void change.catch((error: Error) => toast.error(error.message));

function FlagOverrides() {
  const overrides = useQuery(rpcQueryUtils.flags.getOverrides.queryOptions());
  useRpcSubscription(
    () => rpcClient.flags.onOverridesChange(),
    () => void overrides.refetch(),
    [],
  );

  const valueOf = (flag: FeatureFlag): FlagValue => {
    const value = overrides.data?.[flag];
    return value === undefined ? 'default' : value ? 'on' : 'off';
  };
  return (
    <>
      {featureFlags.map((key) => (
        <SettingRow
          key={key}
          htmlFor={key}
          label={featureFlagDefinitions[key].name}
          description={featureFlagDefinitions[key].description}
        >
          <Select value={valueOf(key)} onValueChange={(value: FlagValue) => store(rpcClient.flags.set({ key, value }))}>
            <SelectTrigger id={key} className="w-28">
              <SelectValue />
            </SelectTrigger>
            <SelectContent>
              <SelectItem value="default">Default</SelectItem>
              <SelectItem value="on">On</SelectItem>
              <SelectItem value="off">Off</SelectItem>
            </SelectContent>
          </Select>
        </SettingRow>
      ))}
      <DialogFooter>
        <Button variant="outline" onClick={() => store(rpcClient.flags.reset())}>
          Reset
        </Button>
      </DialogFooter>
    </>
  );
}
