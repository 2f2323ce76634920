export type MonitoredUser = {
  selectedAccount?: { id?: number | null; uuid?: string | null } | null;
};

/** Monitoring knows the account that is worked on, not the person. */
export const monitoredIdentity = ({ selectedAccount }: MonitoredUser) => ({
  id: selectedAccount?.id?.toString() ?? '',
  uuid: selectedAccount?.uuid ?? '',
});
