import { useNavigate } from 'react-router';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { useRpcSubscription } from '#renderer/rpc-subscription.ts';
import { rpcClient } from '#renderer/rpc.ts';

/** Somebody who reports an issue in the collection browser tells of it here. Mounted once. */
export function useReportIssueRequests(): void {
  const orgId = useCurrentOrgId();
  const navigate = useNavigate();
  useRpcSubscription<string>(
    () => rpcClient.browser.reportIssueRequests(),
    (instanceId) => {
      if (orgId) void navigate(`/org/${orgId}/instance/${instanceId}/settings?report=${Date.now()}`);
    },
    [orgId],
  );
}
